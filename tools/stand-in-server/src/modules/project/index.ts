import { many, one } from '../../suite/relations.ts';
import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';
import { projectIds, projects } from './projects.ts';

/** The projects with their tasks. */
export const project: ServerModule = {
  app: 'app-project',
  models: {
    [models.User]: {
      relations: { activeProject: one(models.Project) },
      extend: ({ id }) => ({
        activeProject: id === people.guest ? null : projectIds.electricAssist,
      }),
    },
    [models.Project]: {
      relations: {
        assignedTo: one(models.User),
        clientPartner: one(models.Partner),
        company: one(models.Company),
        membersUserSet: many(models.User),
      },
    },
  },
  records: { [models.Project]: projects },
  roles: [
    {
      name: 'Project member',
      users: [people.demo, people.marie, people.tom],
      rights: { 'com.zolvec.apps.project.db.*': 'all' },
    },
  ],
  french: {
    'Electric assist kit': "Kit d'assistance électrique",
    'City fleet of La Rochelle': 'Flotte de vélos de La Rochelle',
    'New workshop': 'Nouvel atelier',
  },
};
