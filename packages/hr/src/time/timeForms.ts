import type { FormsRegister } from '@yav/core';
import { timesheetLineForm } from '../timesheetLines/timesheetLineForm';

export const timeForms = {
  hr_TimesheetLine: () => timesheetLineForm,
} satisfies FormsRegister;
