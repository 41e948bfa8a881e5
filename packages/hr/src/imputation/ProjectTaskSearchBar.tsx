/*
 * Offers project tasks, searched by the user, the project held in the store and the two options of
 * the caller.
 */
import {
  createRecordPicker,
  displayItemFullname,
  type InForm,
  type ServerRecord,
  useSelector,
} from '@yav/core';
import { projectReducer, updateProject } from './projectSlice';
import { useFormLimit } from './useFormLimit';

type Options = InForm & { isAssignedToRequired?: boolean; isMemberRequired?: boolean };

/** Offers the tasks of the form's project; without one those of all projects. */
export const ProjectTaskSearchBar = createRecordPicker<ServerRecord, Options>({
  place: projectReducer.places.projectTaskList,
  display: displayItemFullname,
  title: 'Hr_ProjectTask',
  useSearch: ({ objectState, isAssignedToRequired, isMemberRequired }) => {
    // Brings the form's project into the store, where projectId below is read from. Without this
    // call the search would keep the project that another form had left there.
    useFormLimit({ objectState }, 'project', updateProject);
    return {
      userId: useSelector(({ auth }) => auth.userId),
      projectId: useSelector(({ hr_project }) => hr_project.project?.id),
      isAssignedToRequired,
      isMemberRequired,
    };
  },
});
