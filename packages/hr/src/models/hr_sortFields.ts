/**
 * Gives the sort order for each fieldKey, the first field weighing most. A leading minus reverses
 * the order, so '-createdOn' puts the newest expenses first.
 */
const BY_NAME = ['name', 'fullName'];

export const hr_sortFields: Record<string, string[]> = {
  hr_currency: ['name'],
  hr_expense: ['-createdOn'],
  hr_expenseLines: ['-expenseDate', '-createdOn'],
  hr_expenseType: BY_NAME,
  hr_kilomectricAllowParam: ['name', 'code'],
  hr_manufOrder: ['manufOrderSeq'],
  hr_operationOrder: ['name'],
  hr_project: BY_NAME,
  hr_projectTask: BY_NAME,
  hr_product: BY_NAME,
  hr_timer: ['-startDateTime'],
  hr_activeTimer: ['-updatedOn'],
  hr_timesheet: ['-fromDate', '-toDate'],
  hr_timesheetLine: ['-date', '-duration'],
};
