/*
 * Gathers the expenses and hours into one module for the server: the definitions of the models,
 * the sample records, the settings, the rights and the services. The parts are built in their own
 * files when these are imported, and here they are only merged. The records are spread by model
 * name, so if two parts held the same model, the later one would replace the rows of the earlier
 * instead of adding to them. The French texts are merged in the same way, with those of the
 * products last.
 */
import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { checkServices } from './checks.ts';
import { definitions } from './definitions.ts';
import { employeeRecords } from './employees.ts';
import { expenseServices } from './expenseServices.ts';
import { expenseRecords } from './expenses.ts';
import { french } from './french.ts';
import { models } from './models.ts';
import { productFrench, products } from './products.ts';
import { timerServices } from './timerServices.ts';
import { timerRecords } from './timers.ts';
import { timesheetServices } from './timesheetServices.ts';
import { timesheetRecords } from './timesheets.ts';

/**
 * Users, not employee ids. They get the role below, which opens everything under hr but lets them
 * only read what belongs to production.
 */
const { demo, marie, tom, lea } = people;

/** The expenses and hours of the people. */
export const hr: ServerModule = {
  app: 'app-hr',
  installs: ['human-resource'],
  models: definitions,
  records: {
    [models.Product]: products,
    ...employeeRecords,
    ...expenseRecords,
    ...timesheetRecords,
    ...timerRecords,
  },
  configurations: {
    AppExpense: { computeDistanceWithWebService: true },
    AppTimesheet: {
      enableTimer: true,
      isMultipleTimerEnabled: true,
      enableActivity: true,
      needValidation: true,
    },
  },
  mobileSettings: {
    isManualCreationOfExpenseAllowed: true,
    isLineCreationOfExpenseDetailsAllowed: true,
    isMultiCurrencyEnabled: true,
    isKilometricExpenseLineAllowed: true,
    isExpenseProjectInvoicingEnabled: true,
    isManualCreationOfTimesheetAllowed: true,
    isLineCreationOfTimesheetDetailsAllowed: true,
    isTimesheetProjectInvoicingEnabled: true,
    isEditionOfDateAllowed: true,
    fieldsToShowOnTimesheet: ['project', 'projectTask', 'manufOrder', 'operationOrder', 'product'],
  },
  shortcuts: [
    { mobileScreenName: 'ExpenseLinesListScreen', iconName: 'receipt', name: 'Expenses' },
    { mobileScreenName: 'TimesheetListScreen', iconName: 'clock-history', name: 'Timesheets' },
  ],
  roles: [
    {
      name: 'Employee',
      users: [demo, marie, tom, lea],
      rights: {
        'com.zolvec.apps.hr.db.*': 'all',
        'com.zolvec.apps.production.db.*': 'read',
      },
    },
  ],
  french: { ...french, ...productFrench },
  services: [...expenseServices, ...timerServices, ...timesheetServices, ...checkServices],
};
