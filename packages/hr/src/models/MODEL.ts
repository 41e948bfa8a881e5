/** Class names of the server's models that the HR module reads and writes. */
export const MODEL = {
  Currency: 'com.zolvec.apps.base.db.Currency',
  Employee: 'com.zolvec.apps.hr.db.Employee',
  Expense: 'com.zolvec.apps.hr.db.Expense',
  ExpenseLine: 'com.zolvec.apps.hr.db.ExpenseLine',
  KilometricAllowParam: 'com.zolvec.apps.hr.db.KilometricAllowParam',
  ManufOrder: 'com.zolvec.apps.production.db.ManufOrder',
  OperationOrder: 'com.zolvec.apps.production.db.OperationOrder',
  Product: 'com.zolvec.apps.base.db.Product',
  Project: 'com.zolvec.apps.project.db.Project',
  ProjectTask: 'com.zolvec.apps.project.db.ProjectTask',
  Timer: 'com.zolvec.apps.hr.db.TSTimer',
  Timesheet: 'com.zolvec.apps.hr.db.Timesheet',
  TimesheetLine: 'com.zolvec.apps.hr.db.TimesheetLine',
} as const;
