/*
 * Makes the search fields with which the task form picks related records. Each ties a place in the
 * store to a way of naming its items, and most add search terms taken from the form. Those terms
 * come from hooks, as the project and category can change while the form is open.
 */
import {
  createRecordPicker,
  displayItemName,
  displayItemTitle,
  type InForm,
  type ServerRecord,
} from '@yav/core';
import { StatusManagement } from '../models/selections';
import type { TaskRecord } from '../tasks/TaskRecord';
import { projectTaskReducer } from '../tasks/taskSlice';
import {
  useFormCategory,
  useFormProject,
  useFormProjectId,
  useProjectReading,
} from './useFormRecords';

const { places } = projectTaskReducer;

/**
 * Gives an empty list, not undefined, for a missing set, so a search gets a list of ids even
 * before the project is known.
 */
const getIds = (records?: ServerRecord[] | null) => records?.map(({ id }) => id) ?? [];

export const CategorySearchBar = createRecordPicker<ServerRecord, InForm>({
  place: places.categoryList,
  display: displayItemName,
  title: 'Project_Category',
  useSearch: (form) => ({ categoryIds: getIds(useFormProject(form)?.projectTaskCategorySet) }),
});

/** Offers the other tasks of the form's project. */
export const ParentTaskSearchBar = createRecordPicker<TaskRecord, InForm>({
  place: places.parentTaskList,
  display: displayItemName,
  title: 'Project_ParentTask',
  useSearch: (form) => {
    // Called for its effect, as its result isn't used. The search below needs just the project's
    // id, which the task itself can give.
    useProjectReading(form);
    // The task's own id lets the search leave it out, so that it can't be its own parent. A new
    // task has none yet.
    return { projectId: useFormProjectId(form), projectTaskId: form.objectState?.id };
  },
});

export const PrioritySearchBar = createRecordPicker<ServerRecord, InForm>({
  place: places.priorityList,
  display: displayItemName,
  title: 'Project_Priority',
  // The ids come from the project's set: [{ id: 3 }] becomes [3].
  useSearch: (form) => ({ priorityIds: getIds(useFormProject(form)?.projectTaskPrioritySet) }),
});

/**
 * Has no search terms of its own, so unlike its neighbours it isn't narrowed by the project.
 */
export const SectionSearchBar = createRecordPicker({
  place: places.sectionList,
  display: displayItemName,
  title: 'Project_Section',
});

export const TargetVersionSearchBar = createRecordPicker<ServerRecord, InForm>({
  place: places.targetVersionList,
  display: displayItemTitle,
  title: 'Project_TargetVersion',
  // Takes only the id of the project, not the sets that are read with it.
  useSearch: (form) => ({ projectId: useFormProjectId(form) }),
});

/** Offers what the project allows, or what the task's category does. */
export const TaskStatusSearchBar = createRecordPicker<ServerRecord, InForm>({
  place: places.statusList,
  display: displayItemName,
  title: 'Project_Status',
  // Both hooks run whatever the management is, since hooks can't depend on a condition; the choice
  // follows afterwards.
  useSearch: (form) => {
    const project = useFormProject(form);
    const category = useFormCategory(form);
    // Looks up whose set applies. Under ManageByProject with a set of [{ id: 5 }] the ids are [5],
    // while ManageByCategory takes the category's set. NoStatusManagement has no entry, so the ids
    // are empty, as they are when the chosen record is missing.
    const allowedBy = {
      [StatusManagement.ManageByProject]: project,
      [StatusManagement.ManageByCategory]: category,
    }[project?.taskStatusManagementSelect ?? -1];
    return { statusIds: getIds(allowedBy?.projectTaskStatusSet) };
  },
});
