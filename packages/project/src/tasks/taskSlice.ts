import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  type SelectedChip,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { TaskType } from '../models/selections';
import type { TaskRecord } from './TaskRecord';
import * as taskApi from './taskApi';
import {
  fetchCategoryFormById,
  fetchProjectPriority,
  fetchProjectTaskCategory,
  fetchProjectTaskStatus,
  searchCategory,
  searchPriority,
  searchSection,
  searchStatus,
  searchTargetVersion,
} from './taskChoices';

type TaskSearch = {
  projectId?: number | null;
  /** Of whom they are assigned to. */
  userId?: number | null;
  selectedStatus?: SelectedChip[];
  selectedPriority?: SelectedChip[];
  selectedCategory?: SelectedChip[];
  /** A task to leave out. */
  projectTaskId?: number | null;
};

const tasks = { model: MODEL.ProjectTask, fieldKey: 'project_projectTask' };

const getCriteria = ({
  projectId,
  userId,
  selectedStatus,
  selectedPriority,
  selectedCategory,
  projectTaskId,
}: TaskSearch) => [
  ...getEqualityCriteria({
    typeSelect: TaskType.Task,
    'project.id': projectId,
    'assignedTo.id': userId,
  }),
  ...(projectTaskId == null
    ? []
    : [{ fieldName: 'id', operator: '!=' as const, value: projectTaskId }]),
  ...getChoiceCriteria({
    'status.id': selectedStatus,
    'priority.id': selectedPriority,
    'projectTaskCategory.id': selectedCategory,
  }),
];

export const searchProjectTask = createRecordSearch<TaskRecord, TaskSearch>(
  'project_projectTask/searchProjectTask',
  { ...tasks, getCriteria, action: 'Project_SliceAction_SearchProjectTask' },
);

export const searchParentTask = createRecordSearch<TaskRecord, TaskSearch>(
  'project_projectTask/searchParentTask',
  { ...tasks, getCriteria, action: 'Project_SliceAction_SearchParentTask' },
);

export const fetchProjectTaskById = createRecordFetch<TaskRecord, 'projecTaskId'>(
  'project_projectTask/fetchProjectTaskById',
  {
    ...tasks,
    idName: 'projecTaskId',
    relatedFields: { tagSet: ['name', 'colorSelect'] },
    action: 'Project_SliceAction_FetchProjectTaskById',
  },
);

export type TaskLink = {
  id: number;
  projectTaskLinkType?: ServerRecord | null;
  relatedTask?: TaskRecord | null;
};

export const searchProjectTaskLink = createRecordSearch<TaskLink, { taskId?: number }>(
  'project_projectTask/searchProjectTaskLink',
  {
    model: MODEL.ProjectTaskLink,
    fieldKey: 'project_projectTaskLink',
    owner: { taskId: 'projectTask.id' },
    action: 'Project_SliceAction_SearchProjectTaskLink',
  },
);

export const searchProjectTaskApi = searchProjectTask.request;
export const fetchProjectTaskByIdApi = fetchProjectTaskById.request;
export const searchProjectTaskLinkApi = searchProjectTaskLink.request;

export const getTag = createServerAction('project_projectTask/getTag', {
  fetchFunction: taskApi.getTag,
  action: 'Project_SliceAction_GetTag',
  responseOptions: { isArrayResponse: true },
});

export const saveProjectTask = createServerAction<{ projectTask: taskApi.EnteredTask }, TaskRecord>(
  'project_projectTask/saveProjectTask',
  {
    fetchFunction: taskApi.saveProjectTask,
    action: 'Project_SliceAction_SaveProjectTask',
    responseOptions: { isArrayResponse: false },
    isWrite: true,
    // Also after a refusal: with the old version no further try would pass.
    readAfter: ({ projectTask: { id } }, { dispatch, result }) =>
      id == null
        ? { payload: result }
        : dispatch(fetchProjectTaskById({ projecTaskId: id, isWritten: true })),
  },
);

export const projectTaskReducer = createServerSlice('project_projectTask', {
  lists: {
    // Those of one project, or of all: every screen of another project finds its own.
    projectTaskList: { action: searchProjectTask, owner: ['projectId'] },
    parentTaskList: { action: searchParentTask, flags: 'ParentTask' },
    targetVersionList: { action: searchTargetVersion, flags: 'TargetVersion' },
    categoryList: { action: searchCategory, flags: 'Category' },
    sectionList: { action: searchSection, flags: 'Section' },
    priorityList: { action: searchPriority, flags: 'Priority' },
    statusList: { action: searchStatus, flags: 'Status' },
    taskLinkList: { action: searchProjectTaskLink, flags: 'TaskLink' },
  },
  records: {
    // All of each, by id: the place of one gives its colour.
    projectTaskStatusList: { action: fetchProjectTaskStatus, empty: [] },
    projectPriorityList: { action: fetchProjectPriority, empty: [] },
    projectCategoryList: { action: fetchProjectTaskCategory, empty: [] },
    projectTask: {
      action: fetchProjectTaskById,
      loading: 'loadingProjectTask',
      writes: [saveProjectTask],
      shownIn: 'projectTaskList',
    },
    tagList: { action: getTag, loading: 'loadingTaskTag', empty: [] },
    categoryForm: { action: fetchCategoryFormById },
  },
  actions: {
    udpateFormCategory: (_, category: ServerRecord | null) => ({ categoryForm: category }),
  },
});

/** Sets the category whose statuses the task form offers. */
export const { udpateFormCategory } = projectTaskReducer.actions;
