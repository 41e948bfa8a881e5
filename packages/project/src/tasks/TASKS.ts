import { displayItemName, type RecordListTable } from '@yav/core';
import type { TaskRecord } from './TaskRecord';
import { TaskRow } from './TaskRow';
import { projectTaskReducer } from './taskSlice';

/** The tasks of one project, or of all. */
export const TASKS: RecordListTable<TaskRecord> = {
  place: projectTaskReducer.places.projectTaskList,
  Card: TaskRow,
  screen: 'TaskDetailsScreen',
  param: 'projecTaskId',
  placeholder: 'Base_Search',
  displayRecord: displayItemName,
  keepsFound: true,
};
