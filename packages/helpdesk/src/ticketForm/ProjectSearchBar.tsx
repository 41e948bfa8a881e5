import { createRecordPicker, displayItemFullname } from '@yav/core';
import { projectReducer } from './projectSlice';

export const ProjectSearchBar = createRecordPicker({
  place: projectReducer.places.projectList,
  display: displayItemFullname,
  title: 'Helpdesk_Project',
});
