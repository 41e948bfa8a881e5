export { HrModule } from './hrModule';
export { ManufOrderSearchBar } from './imputation/ManufOrderSearchBar';
export {
  searchManufOrder,
  searchManufOrderApi,
  searchOperationOrder,
  searchOperationOrderApi,
  updateManufOrder,
} from './imputation/manufOrderSlice';
export { OperationOrderSearchBar } from './imputation/OperationOrderSearchBar';
export { ProductSearchBar } from './imputation/ProductSearchBar';
export { ProjectSearchBar } from './imputation/ProjectSearchBar';
export { ProjectTaskSearchBar } from './imputation/ProjectTaskSearchBar';
export {
  searchProduct,
  searchProductApi,
  searchProject,
  searchProjectApi,
  searchProjectTask,
  searchProjectTaskApi,
  updateProject,
} from './imputation/projectSlice';
export { ExpenseLineType as ExpenseLine } from './models/ExpenseLineType';
export { ExpenseType as Expense } from './models/ExpenseType';
export { TimesheetType as Timesheet } from './models/TimesheetType';
export { TimeType as Time } from './models/TimeType';
export { searchManagedEmployee, searchManagedEmployeeApi } from './shared/employeeSlice';
export { formatSecondsToHours } from './shared/formatSecondsToHours';
export { getDurationUnit } from './shared/getDurationUnit';
export { checkUserImputationMode, getImputationMode } from './shared/imputationMode';
export { TimeCard } from './time/TimeCard';
export { TimeDetailCard } from './time/TimeDetailCard';
export {
  TimesheetDetailsScreen,
  TimesheetLineFormScreen,
  TimesheetListScreen,
} from './time/TimeScreens';
export { getTimesheetLineBody } from './timesheetLines/getTimesheetLineBody';
export {
  createTimesheetLine as createTimesheetLineApi,
  deleteTimesheetLine as deleteTimesheetLineApi,
  type TimesheetLineBody,
  updateTimesheetLine as updateTimesheetLineApi,
} from './timesheetLines/timesheetLineApi';
export { timesheetLineForm } from './timesheetLines/timesheetLineForm';
export {
  createTimesheetLine,
  deleteTimesheetLine,
  fetchTimesheetLine,
  fetchTimesheetLineApi,
  updateTimesheetLine,
} from './timesheetLines/timesheetLineSlice';
export { DraftTimesheetPicker } from './timesheets/DraftTimesheetPicker';
export { fetchTimesheetById, fetchTimesheetByIdApi } from './timesheets/fetchTimesheetById';
export { TimesheetCard } from './timesheets/TimesheetCard';
export { TimesheetCreationAlert } from './timesheets/TimesheetCreationAlert';
export { TimesheetDetailCard } from './timesheets/TimesheetDetailCard';
export { TimesheetDetailsButtons } from './timesheets/TimesheetDetailsButtons';
export { TimesheetFilters } from './timesheets/TimesheetFilters';
export { TimesheetHeader } from './timesheets/TimesheetHeader';
export { TimesheetWaitingValidationSearchBar } from './timesheets/TimesheetWaitingValidationSearchBar';
export {
  addTimerTimesheet,
  createTimesheet,
  deleteTimesheet,
  fetchDraftTimesheet,
  fetchDraftTimesheetApi,
  fetchTimesheet,
  fetchTimesheetApi,
  fetchTimesheetToValidate,
  fetchTimesheetToValidateApi,
  updateTimesheetStatus,
} from './timesheets/timesheetActions';
export {
  addTimerTimesheet as addTimerTimesheetApi,
  convertPeriodTimesheet as convertPeriodTimesheetApi,
  createTimesheet as createTimesheetApi,
  deleteTimesheet as deleteTimesheetApi,
  updateTimesheetStatus as updateTimesheetStatusApi,
} from './timesheets/timesheetApi';
