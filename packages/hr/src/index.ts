export { HrModule } from './hrModule';
export { ExpenseLineType as ExpenseLine } from './models/ExpenseLineType';
export { ExpenseType as Expense } from './models/ExpenseType';
export { TimesheetType as Timesheet } from './models/TimesheetType';
export { TimeType as Time } from './models/TimeType';
export { searchManagedEmployee, searchManagedEmployeeApi } from './shared/employeeSlice';
export { formatSecondsToHours } from './shared/formatSecondsToHours';
export { getDurationUnit } from './shared/getDurationUnit';
export { checkUserImputationMode, getImputationMode } from './shared/imputationMode';
