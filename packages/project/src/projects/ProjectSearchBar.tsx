import { createRecordPicker, displayItemName } from '@yav/core';
import type { ProjectRecord } from './ProjectRecord';
import { projectReducer } from './projectSlice';

/** `differentiateBusinessProjects`: business projects are left out, as it is by default. */
export const ProjectSearchBar = createRecordPicker<
  ProjectRecord,
  { differentiateBusinessProjects?: boolean }
>({
  place: projectReducer.places.projectList,
  display: displayItemName,
  title: 'Project_Project',
  useSearch: ({ differentiateBusinessProjects = true }) => ({ differentiateBusinessProjects }),
});
