import { customField, type FormConfig } from '@yav/core';
import { timesheetLineForm } from '@yav/hr';
import { LogTimeButton } from './LogTimeButton';

const { project, projectTask, product, toInvoice, date, hoursDuration, comments } =
  timesheetLineForm.fields;

/** A line of the timesheet, within the project or the task that the time was spent on. */
export const timeLogForm: FormConfig = {
  modelName: timesheetLineForm.modelName,
  fields: {
    project: { ...project, readonly: true },
    projectTask: { ...projectTask, readonlyIf: ({ objectState }) => objectState.isTaskLog },
    product,
    toInvoice,
    date,
    hoursDuration,
    comments,
    validationButton: customField(LogTimeButton),
  },
};
