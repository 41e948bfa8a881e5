import type { FormsRegister } from '@yav/core';
import { timerForm } from '../timers/timerForm';
import { timesheetLineForm } from '../timesheetLines/timesheetLineForm';

export const timeForms = {
  hr_Timer: () => timerForm,
  hr_TimesheetLine: () => timesheetLineForm,
} satisfies FormsRegister;
