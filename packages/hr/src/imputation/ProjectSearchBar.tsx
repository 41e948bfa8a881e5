/*
 * Offers projects by full name and hands the caller's two options on to the project search.
 */
import { createRecordPicker, displayItemFullname, type ServerRecord } from '@yav/core';
import { useOwnUser } from '../shared/ownUser';
import { projectReducer } from './projectSlice';

type Options = { isBusinessProject?: boolean; manageTimeSpent?: boolean };

export const ProjectSearchBar = createRecordPicker<ServerRecord, Options>({
  place: projectReducer.places.projectList,
  display: displayItemFullname,
  title: 'Hr_Project',
  // The company is passed each time, but searchProject uses it only when isBusinessProject is
  // true.
  useSearch: ({ isBusinessProject, manageTimeSpent }) => ({
    activeCompanyId: useOwnUser().activeCompany?.id,
    isBusinessProject,
    manageTimeSpent,
  }),
});
