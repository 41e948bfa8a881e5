import type { FormsRegister } from '@yav/core';
import { timeLogForm } from './timeLog/timeLogForm';

export const project_formsRegister: FormsRegister = {
  project_TimesheetLine: () => timeLogForm,
};
