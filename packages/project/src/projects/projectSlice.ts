import {
  type Criteria,
  createRecordFetch,
  createRecordSearch,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  type SelectedChip,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ProjectRecord } from './ProjectRecord';

type ProjectSearch = {
  isBusinessProject?: boolean;
  /** Off: business projects and others alike. */
  differentiateBusinessProjects?: boolean;
  statusList?: SelectedChip[];
  /** Of whom they are assigned to. */
  userId?: number | null;
};

const projects = { model: MODEL.Project, fieldKey: 'project_project' };

const getKindCriteria = (isBusinessProject: boolean): Criteria =>
  isBusinessProject
    ? getEqualityCriteria({ isBusinessProject })
    : [
        {
          operator: 'or',
          criteria: [
            { fieldName: 'isBusinessProject', operator: '=', value: false },
            { fieldName: 'isBusinessProject', operator: 'isNull' },
          ],
        },
      ];

export const searchProject = createRecordSearch<ProjectRecord, ProjectSearch>(
  'project_project/searchProject',
  {
    ...projects,
    action: 'Project_SliceAction_SearchProject',
    getCriteria: ({
      isBusinessProject = false,
      differentiateBusinessProjects = true,
      statusList,
      userId,
    }) => [
      ...(differentiateBusinessProjects ? getKindCriteria(isBusinessProject) : []),
      ...getEqualityCriteria({ 'assignedTo.id': userId }),
      ...getChoiceCriteria({ 'projectStatus.id': statusList }),
    ],
  },
);

export const searchSubProject = createRecordSearch<ProjectRecord, { projectId?: number }>(
  'project_project/searchSubProject',
  {
    ...projects,
    action: 'Project_SliceAction_SearchSubProject',
    owner: { projectId: 'parentProject.id' },
  },
);

export const fetchProjectStatus = createRecordSearch('project_project/fetchProjectStatus', {
  model: MODEL.ProjectStatus,
  fieldKey: 'project_projectStatus',
  action: 'Project_SliceAction_FetchProjectStatus',
  isWhole: true,
});

const fetching = {
  ...projects,
  idName: 'projectId',
  action: 'Project_SliceAction_FetchProjectById',
} as const;

export const fetchProjectById = createRecordFetch<ProjectRecord, 'projectId'>(
  'project_project/fetchProjectById',
  fetching,
);

/** For the task form, which may work on another project than the one that is shown. */
export const fetchProjectFormById = createRecordFetch<ProjectRecord, 'projectId'>(
  'project_project/fetchProjectFormById',
  fetching,
);

export const searchProjectApi = searchProject.request;
export const searchSubProjectApi = searchSubProject.request;
export const fetchProjectStatusApi = fetchProjectStatus.request;
export const fetchProjectByIdApi = fetchProjectById.request;

export const projectReducer = createServerSlice('project_project', {
  lists: {
    // Of either kind, or of both: no screen shows those that another one has asked for.
    projectList: {
      action: searchProject,
      owner: ['isBusinessProject', 'differentiateBusinessProjects'],
    },
    subProjectList: { action: searchSubProject, flags: 'SubProject' },
  },
  records: {
    /** All of them, by id: the place of one gives its colour. */
    projectStatusList: { action: fetchProjectStatus, empty: [] },
    project: { action: fetchProjectById, loading: 'loadingProject', shownIn: 'projectList' },
    projectForm: { action: fetchProjectFormById },
  },
  actions: { updateProject: (_, project: ProjectRecord | null) => ({ projectForm: project }) },
});

/** Sets the project that the task form works on. */
export const { updateProject } = projectReducer.actions;
