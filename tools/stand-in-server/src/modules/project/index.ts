/*
 * Assembles the project module from its parts: model definitions, starting records, settings,
 * roles, translations, actions and services. The records are merged by model name, so if two
 * sources gave the same model, the later one would replace the earlier one's rows entirely. The
 * dashboard action leads to previousActivities, and the report is reached as a service.
 */
import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { previousActivities } from './activities.ts';
import { customFields } from './customFields.ts';
import { definitions } from './definitions.ts';
import { projectServices } from './figures.ts';
import { french } from './french.ts';
import { history } from './history.ts';
import { lists } from './lists.ts';
import { models } from './models.ts';
import { projects } from './projects.ts';
import { taskFrench, taskRecords } from './tasks.ts';

/**
 * These users share the member role, with full rights on project records, except lea, who as a
 * reader can only look at them.
 */
const { demo, marie, tom, lea } = people;

/** The projects with their tasks. */
export const project: ServerModule = {
  app: 'app-project',
  installs: ['project'],
  models: definitions,
  records: { ...lists, [models.Project]: projects, ...taskRecords, ...history, ...customFields },
  configurations: {
    AppProject: { isEnablePerProjectTaskSequence: true, selectAutoProgressOnProjectTask: true },
    AppBase: { enableSiteManagementForProject: true },
  },
  mobileSettings: { reportingTypesToDisplay: ['indicators', 'activities'] },
  shortcuts: [{ mobileScreenName: 'TaskListScreen', iconName: 'card-list', name: 'Tasks' }],
  roles: [
    {
      name: 'Project member',
      users: [demo, marie, tom],
      rights: {
        'com.zolvec.apps.project.db.*': 'all',
        'com.zolvec.apps.businesssupport.db.*': 'read',
      },
    },
    {
      name: 'Project reader',
      users: [lea],
      rights: {
        'com.zolvec.apps.project.db.*': 'read',
        'com.zolvec.apps.businesssupport.db.*': 'read',
      },
    },
  ],
  french: { ...french, ...taskFrench },
  actions: {
    'action-project-activity-dashboard-method-previous-on-click': previousActivities,
  },
  services: projectServices,
};
