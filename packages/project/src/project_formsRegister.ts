import type { FormsRegister } from '@yav/core';
import { taskForm } from './taskForm/taskForm';
import { timeLogForm } from './timeLog/timeLogForm';

export const project_formsRegister: FormsRegister = {
  project_TimesheetLine: () => timeLogForm,
  project_task: () => taskForm,
};
