export { ExpenseDetailsValidationButton } from './expenseDetails/ExpenseDetailsValidationButton';
export { ExpenseHeader } from './expenseDetails/ExpenseHeader';
export { ExpenseLineSwitchAdd } from './expenseDetails/ExpenseLineSwitchAdd';
export { ExpenseLineTypeDisplay } from './expenseDetails/ExpenseLineTypeDisplay';
export { ExpenseLineTypeSwitch } from './expenseDetails/ExpenseLineTypeSwitch';
export { ExpenseRefusalPopup } from './expenseDetails/ExpenseRefusalPopup';
export { BillableSwitchCard } from './expenseLineForm/BillableSwitchCard';
export { CityFormInput } from './expenseLineForm/CityFormInput';
export { CurrencySearchBar } from './expenseLineForm/CurrencySearchBar';
export { searchCurrencies, searchCurrenciesApi } from './expenseLineForm/currencySlice';
export { DistanceIncrement } from './expenseLineForm/DistanceIncrement';
export {
  getDistance,
  getDistanceApi,
  needUpdateDistance,
  resetDistance,
  updateFromCity,
  updateToCity,
} from './expenseLineForm/distanceSlice';
export { ExpenseTypeSearchBar } from './expenseLineForm/ExpenseTypeSearchBar';
export { searchExpenseType, searchExpenseTypeApi } from './expenseLineForm/expenseTypeSlice';
export { KilometricAllowParamSearchBar } from './expenseLineForm/KilometricAllowParamSearchBar';
export { KilometricTypeSelectPicker } from './expenseLineForm/KilometricTypeSelectPicker';
export {
  searchKilometricAllowParam,
  searchKilometricAllowParamApi,
  updateExpenseDate,
} from './expenseLineForm/kilometricAllowParamSlice';
export { ToggleSwitchMode } from './expenseLineForm/ToggleSwitchMode';
export { ExpenseAddPopup } from './expenseLines/ExpenseAddPopup';
export { ExpenseLineCard } from './expenseLines/ExpenseLineCard';
export { ExpenseLineDetailCard } from './expenseLines/ExpenseLineDetailCard';
export { ExpenseLineValidationButton } from './expenseLines/ExpenseLineValidationButton';
export {
  createExpenseLine,
  deleteExpenseLine,
  fetchExpenseLine,
  searchExpenseLinespi,
  searchGeneralExpenseLines,
  searchGeneralExpenseLinesApi,
  searchKilometricExpenseLines,
  searchKilometricExpenseLinesApi,
  updateExpenseLine,
} from './expenseLines/expenseLineActions';
export {
  createExpenseLine as createExpenseLineApi,
  deleteExpenseLine as deleteExpenseLineApi,
  getNumberExpenseLineByDate as getNumberExpenseLineByDateApi,
  updateExpenseLine as updateExpenseLineApi,
} from './expenseLines/expenseLineApi';
export { DraftExpensePicker } from './expenses/DraftExpensePicker';
export { ExpenseCard } from './expenses/ExpenseCard';
export {
  ExpenseDetailsScreen,
  ExpenseLineFormScreen,
  ExpenseLinesListScreen,
  ExpenseListScreen,
} from './expenses/ExpenseScreens';
export { ExpenseWaitingValidationSearchBar } from './expenses/ExpenseWaitingValidationSearchBar';
export {
  createExpense,
  deleteExpense,
  fetchExpenseById,
  getExpense,
  quickCreateExpense,
  refuseExpense,
  searchExpenseDraft,
  searchExpenseDraftApi,
  searchExpenseToValidate,
  searchExpenseToValidateApi,
  searchMyExpense,
  searchMyExpenseApi,
  sendExpense,
  updateExpense,
  validateExpense,
} from './expenses/expenseActions';
export {
  createExpense as createExpenseApi,
  deleteExpense as deleteExpenseApi,
  quickCreateExpense as quickCreateExpenseApi,
  refuseExpense as refuseExpenseApi,
  sendExpense as sendExpenseApi,
  updateExpense as updateExpenseApi,
  validateExpense as validateExpenseApi,
} from './expenses/expenseApi';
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
export { DateSeparator } from './shared/DateSeparator';
export { searchManagedEmployee, searchManagedEmployeeApi } from './shared/employeeSlice';
export { formatSecondsToHours } from './shared/formatSecondsToHours';
export { getDurationUnit } from './shared/getDurationUnit';
export { checkUserImputationMode, getImputationMode } from './shared/imputationMode';
export { RefusalPopup } from './shared/RefusalPopup';
export { TimeCard } from './time/TimeCard';
export { TimeDetailCard } from './time/TimeDetailCard';
export {
  TimerFormScreen,
  TimerListScreen,
  TimesheetDetailsScreen,
  TimesheetLineFormScreen,
  TimesheetListScreen,
} from './time/TimeScreens';
export { TimerDeclareButton } from './timers/TimerDeclareButton';
export { TimerListAlert } from './timers/TimerListAlert';
export { TimerStopwatch } from './timers/TimerStopwatch';
export {
  createTimer,
  deleteTimer,
  fetchActiveTimer,
  fetchActiveTimerApi,
  fetchTimer,
  fetchTimerApi,
  fetchTimerById,
  fetchTimerByIdApi,
  fetchTimerDateInterval,
  updateTimer,
  updateTimerStatus,
} from './timers/timerActions';
export {
  createTimer as createTimerApi,
  deleteTimer as deleteTimerApi,
  getNumberTimerByDate as getNumberTimerByDateApi,
  updateTimer as updateTimerApi,
  updateTimerStatus as updateTimerStatusApi,
} from './timers/timerApi';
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
export { TimesheetRefusalPopup } from './timesheets/TimesheetRefusalPopup';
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
