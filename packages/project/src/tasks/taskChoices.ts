import { createRecordSearch, getIdCriteria, type ServerRecord, type TextKey } from '@yav/core';
import { MODEL } from '../models/MODEL';

const categories = { model: MODEL.ProjectTaskCategory, fieldKey: 'project_projectTaskCategory' };
const priorities = { model: MODEL.ProjectPriority, fieldKey: 'project_projectPriority' };

const readWhole = (type: string, row: { model: string; fieldKey: string; action: TextKey }) =>
  createRecordSearch(`project_projectTask/${type}`, { ...row, isWhole: true });

export const fetchProjectTaskStatus = readWhole('fetchProjectTaskStatus', {
  model: MODEL.TaskStatus,
  fieldKey: 'project_projectStatus',
  action: 'Project_SliceAction_FetchProjectTaskStatus',
});
export const fetchProjectPriority = readWhole('fetchProjectPriority', {
  ...priorities,
  action: 'Project_SliceAction_FetchProjectPriority',
});
export const fetchProjectTaskCategory = readWhole('fetchProjectTaskCategory', {
  ...categories,
  action: 'Project_SliceAction_FetchProjectTaskCategory',
});

type Ids = number[] | null | undefined;

export const searchCategory = createRecordSearch<ServerRecord, { categoryIds?: Ids }>(
  'project_projectTask/searchCategory',
  {
    ...categories,
    action: 'Project_SliceAction_SearchCategory',
    getCriteria: ({ categoryIds }) => getIdCriteria(categoryIds),
  },
);
export const searchPriority = createRecordSearch<ServerRecord, { priorityIds?: Ids }>(
  'project_projectTask/searchPriority',
  {
    ...priorities,
    action: 'Project_SliceAction_SearchPriority',
    getCriteria: ({ priorityIds }) => getIdCriteria(priorityIds),
  },
);
export const searchStatus = createRecordSearch<ServerRecord, { statusIds?: Ids }>(
  'project_projectTask/searchStatus',
  {
    model: MODEL.TaskStatus,
    fieldKey: 'project_taskStatus',
    action: 'Project_SliceAction_SearchStatus',
    getCriteria: ({ statusIds }) => getIdCriteria(statusIds),
  },
);

/** The category of the task form, with the statuses that it allows. */
export const fetchCategoryFormById = createRecordSearch<
  ServerRecord,
  { categoryId?: number | null }
>('project_projectTask/fetchCategoryFormById', {
  ...categories,
  action: 'Project_SliceAction_SearchCategory',
  isFirstOnly: true,
  getCriteria: ({ categoryId }) => getIdCriteria(categoryId == null ? null : [categoryId]),
});

export const searchSection = createRecordSearch('project_projectTask/searchSection', {
  model: MODEL.ProjectTaskSection,
  fieldKey: 'project_projectTaskSection',
  action: 'Project_SliceAction_SearchSection',
});

export const searchTargetVersion = createRecordSearch<ServerRecord, { projectId?: number | null }>(
  'project_projectTask/searchTargetVersion',
  {
    model: MODEL.ProjectVersion,
    fieldKey: 'project_projectVersion',
    action: 'Project_SliceAction_SearchTargetVersion',
    getCriteria: ({ projectId }) => (projectId == null ? null : []),
    getDomain: ({ projectId }) => ({
      domain: ':project member of self.projectSet',
      domainContext: { project: { id: projectId } },
    }),
  },
);

export const fetchProjectTaskStatusApi = fetchProjectTaskStatus.request;
export const fetchProjectPriorityApi = fetchProjectPriority.request;
export const fetchProjectTaskCategoryApi = fetchProjectTaskCategory.request;
export const searchCategoryApi = searchCategory.request;
export const searchPriorityApi = searchPriority.request;
export const searchStatusApi = searchStatus.request;
export const searchSectionApi = searchSection.request;
export const searchTargetVersionApi = searchTargetVersion.request;
