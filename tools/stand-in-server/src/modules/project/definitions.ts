/*
 * Describes the project module's models to the server: how records refer to each other, which
 * titles their selection values have, what a new record starts with and what runs after a save.
 * The entry for users widens a model whose records come from the base module. The task is the
 * centre of it, tied to its project, category, priority, status and links, and the only model here
 * with defaults and a save hook.
 */
import { inverse, many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { statuses } from './lists.ts';
import { models } from './models.ts';
import { projectIds } from './projects.ts';
import { afterTaskSave } from './saveTask.ts';

/**
 * A field declared with one refers to a single record, and one declared with many to a set, such
 * as the status ids that lists.ts gives each category. The task's link list is the inverse of the
 * projectTask field on the link records, so a link belongs to the task named there. Models with an
 * empty entry have no relations but still need to be declared. A task created without a status
 * begins as new, in line with the history, which also starts from that status.
 */
export const definitions: Record<string, Model> = {
  [models.User]: {
    relations: { activeProject: one(models.Project) },
    // Adds an active project to each user; the guest gets null, so code reading this field must
    // cope with having none.
    extend: ({ id }) => ({ activeProject: id === people.guest ? null : projectIds.electricAssist }),
  },
  [models.Project]: {
    relations: {
      assignedTo: one(models.User),
      clientPartner: one(models.Partner),
      company: one(models.Company),
      currency: one(models.Currency),
      membersUserSet: many(models.User),
      parentProject: one(models.Project),
      priceList: one(models.PriceList),
      projectStatus: one(models.ProjectStatus),
      projectTaskCategorySet: many(models.ProjectTaskCategory),
      projectTaskPrioritySet: many(models.ProjectPriority),
      projectTaskStatusSet: many(models.TaskStatus),
      siteSet: many(models.Site),
      team: one(models.Team),
    },
    names: ['code'],
    selections: {
      taskStatusManagementSelect: [
        [1, 'No status management'],
        [2, 'Managed by project'],
        [4, 'Managed by category'],
      ],
    },
  },
  [models.ProjectStatus]: {},
  [models.TaskStatus]: {},
  [models.ProjectPriority]: {},
  [models.ProjectTaskCategory]: { relations: { projectTaskStatusSet: many(models.TaskStatus) } },
  [models.ProjectTaskSection]: {},
  [models.ProjectTaskLinkType]: {},
  [models.ProjectTaskLink]: {
    relations: {
      projectTask: one(models.ProjectTask),
      projectTaskLinkType: one(models.ProjectTaskLinkType),
      relatedTask: one(models.ProjectTask),
    },
  },
  [models.ProjectTask]: {
    relations: {
      assignedTo: one(models.User),
      parentTask: one(models.ProjectTask),
      priority: one(models.ProjectPriority),
      product: one(models.Product),
      project: one(models.Project),
      projectTaskCategory: one(models.ProjectTaskCategory),
      projectTaskLinkList: inverse(models.ProjectTaskLink, 'projectTask'),
      projectTaskSection: one(models.ProjectTaskSection),
      status: one(models.TaskStatus),
      tagSet: many(models.Tag),
      targetVersion: one(models.ProjectVersion),
    },
    selections: {
      typeSelect: [
        ['task', 'Task'],
        ['ticket', 'Ticket'],
      ],
    },
    defaults: { typeSelect: 'task', status: statuses.new, progress: 0, spentTime: 0 },
    onSave: afterTaskSave,
  },
  [models.ProjectVersion]: { relations: { projectSet: many(models.Project) } },
  [models.Tag]: {
    relations: { companySet: many(models.Company), concernedModelSet: many(models.MetaModel) },
  },
};
