import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchProject = createRecordSearch('helpdesk_project/searchProject', {
  model: MODEL.Project,
  fieldKey: 'helpdesk_project',
  action: 'Helpdesk_SliceAction_FetchProjects',
});

export const searchProjectApi = searchProject.request;

export const projectReducer = createServerSlice('helpdesk_project', {
  lists: { projectList: { action: searchProject, loading: 'loadingProject' } },
});
