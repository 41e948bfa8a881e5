/**
 * Lists, for each kind of record, the fields that a search looks in; a dotted path leads through a
 * related record. The keys must match the fieldKey of the searches, such as hr_project in
 * searchProject.
 */
const NAMES = ['name', 'fullName'];

/** What a typed text is matched against. */
export const hr_searchFields: Record<string, string[]> = {
  hr_currency: ['code', 'symbol', 'name', 'codeISO'],
  hr_expense: ['employee.name', 'expenseSeq'],
  hr_expenseLines: ['expenseDate', 'project.fullName'],
  hr_expenseType: NAMES,
  hr_kilomectricAllowParam: ['name', 'code'],
  hr_manufOrder: ['manufOrderSeq'],
  hr_operationOrder: ['name'],
  hr_project: NAMES,
  hr_projectTask: NAMES,
  hr_product: NAMES,
  hr_timer: ['project.fullName', 'projectTask.fullName', 'comments'],
  hr_timesheet: ['employee.name'],
  hr_timesheetLine: ['project.fullName', 'manufOrder.fullName'],
};
