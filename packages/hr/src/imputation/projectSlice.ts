/*
 * Searches projects, their tasks and the activities for time entry, and keeps the three lists in
 * one slice. The slice also holds the project chosen in a form, which the task picker turns into
 * projectId. Each search builds its criteria from the options given.
 */
import {
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type ProjectSearch = {
  activeCompanyId?: number | null;
  isBusinessProject?: boolean;
  /** Only projects on which time is spent. */
  manageTimeSpent?: boolean;
};

type ProjectTaskSearch = {
  userId?: number | null;
  projectId?: number | null;
  isAssignedToRequired?: boolean;
  /** Only tasks of projects that the user is a member of. */
  isMemberRequired?: boolean;
};

export const searchProject = createRecordSearch<ServerRecord, ProjectSearch>(
  'hr_project/searchProject',
  {
    model: MODEL.Project,
    fieldKey: 'hr_project',
    action: 'Hr_SliceAction_FetchProject',
    // The company limits business projects only: { activeCompanyId: 3, isBusinessProject: false }
    // yields no company criterion. An unset or false manageTimeSpent becomes null instead of
    // false, so that it does not ask for projects without time spent.
    getCriteria: ({ activeCompanyId, isBusinessProject, manageTimeSpent }) => [
      ...(isBusinessProject
        ? getEqualityCriteria({ isBusinessProject, 'company.id': activeCompanyId })
        : []),
      ...getEqualityCriteria({ manageTimeSpent: manageTimeSpent || null }),
    ],
  },
);

export const searchProjectTask = createRecordSearch<ServerRecord, ProjectTaskSearch>(
  'hr_project/searchProjectTask',
  {
    model: MODEL.ProjectTask,
    fieldKey: 'hr_projectTask',
    action: 'Hr_SliceAction_FetchProjectTask',
    // Both options depend on the user. Without his id the result is null instead of a list of
    // criteria, since a list would have lost the limit to his tasks. The check is against null and
    // undefined, so an id of 0 passes.
    getCriteria: ({ userId, projectId, isAssignedToRequired, isMemberRequired }) =>
      (isAssignedToRequired || isMemberRequired) && userId == null
        ? null
        : getEqualityCriteria({
            'assignedTo.employee.user.id': isAssignedToRequired ? userId : null,
            'project.id': projectId,
          }),
    // Membership is a test on a collection, which an equality cannot express, so it goes in a
    // domain. For user 5, :user is bound to { id: 5 } by domainContext.
    getDomain: ({ userId, isMemberRequired }) =>
      isMemberRequired
        ? {
            domain: ':user MEMBER OF self.project.membersUserSet',
            domainContext: { user: { id: userId } },
          }
        : {},
  },
);

export const searchProduct = createRecordSearch('hr_project/searchProduct', {
  model: MODEL.Product,
  fieldKey: 'hr_product',
  action: 'Hr_SliceAction_FetchProduct',
  // Takes no options: the criteria are fixed to products marked as activities.
  getCriteria: () => getEqualityCriteria({ isActivity: true, dtype: 'Product' }),
});

export const searchProjectApi = searchProject.request;
export const searchProjectTaskApi = searchProjectTask.request;
export const searchProductApi = searchProduct.request;

export const projectReducer = createServerSlice('hr_project', {
  lists: {
    projectList: { action: searchProject, loading: 'loadingProject' },
    projectTaskList: { action: searchProjectTask, flags: 'ProjectTask' },
    productList: { action: searchProduct, flags: 'Product' },
  },
  /** The project whose tasks are offered; all tasks without one. */
  values: { project: null as ServerRecord | null },
  actions: { updateProject: (_, project: ServerRecord | null) => ({ project }) },
});

export const { updateProject } = projectReducer.actions;
