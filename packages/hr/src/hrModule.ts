/*
 * Describes the HR module to the app: menus, screens, translations, reducers, model tables and
 * header tools. The expense and time halves are each built in their own folder and merged here by
 * spreading. Menu entries for time add a server version of their own and, for timers, a rule on
 * the app's configuration.
 */
import type { LooseRecord, Module } from '@yav/core';
import { ExpenseScreens } from './expenses/ExpenseScreens';
import { expenseForms } from './expenses/expenseForms';
import { expenseReducers } from './expenses/expenseReducers';
import { useExpenseHeaders } from './expenses/useExpenseHeaders';
import { hr_modelAPI } from './models/hr_modelAPI';
import { hr_searchFields } from './models/hr_searchFields';
import { hr_sortFields } from './models/hr_sortFields';
import { hr_typeObjects } from './models/hr_typeObjects';
import { TimeScreens } from './time/TimeScreens';
import { timeForms } from './time/timeForms';
import { timeReducers } from './time/timeReducers';
import { useTimeHeaders } from './time/useTimeHeaders';
import { en } from './translations/en';
import { fr } from './translations/fr';

const SERVER_MODULE = 'zolvec-human-resource';
/**
 * Timesheet entries ask for 8.0.0 where the module as a whole asks for 7.2.0, so expenses have the
 * lower requirement.
 */
const forTimesheets = { moduleName: SERVER_MODULE, downToVersion: '8.0.0' };

/**
 * Only a strict true counts, so a missing timesheet configuration means no timer.
 */
const hasTimer = ({ timesheet }: LooseRecord) => timesheet?.enableTimer === true;
/**
 * hasTimer has to come first: once it holds, timesheet exists and can be read without a check.
 * With enableTimer false the result is false, even if isMultipleTimerEnabled is true.
 */
const hasTimers = (appConfig: LooseRecord) =>
  hasTimer(appConfig) && appConfig.timesheet.isMultipleTimerEnabled === true;

/**
 * Calls hooks, so both calls must stay unconditional and in this order.
 */
function useHrHeaders() {
  useExpenseHeaders();
  useTimeHeaders();
}

/**
 * On an equal key the later spread wins without an error, so form keys must differ between the
 * halves; the same goes for the screens and reducers below.
 */
const hr_formsRegister = { ...expenseForms, ...timeForms };

export const HrModule: Module = {
  name: 'app-hr',
  title: 'Hr_HumanRessources',
  subtitle: 'Hr_Hr',
  icon: 'diagram-3-fill',
  compatibilityYAV: { moduleName: SERVER_MODULE, downToVersion: '7.2.0' },
  menus: {
    hr_menu_timesheetsSeparator: { title: 'Hr_Timesheets', separator: true },
    hr_menu_activeTimer: {
      title: 'Hr_ActiveTimer',
      icon: 'stopwatch',
      screen: 'ActiveTimerFormScreen',
      compatibilityYAV: forTimesheets,
      hideIf: (appConfig) => !hasTimer(appConfig),
    },
    hr_menu_timers: {
      title: 'Hr_Timers',
      icon: 'hourglass-split',
      screen: 'TimerListScreen',
      compatibilityYAV: forTimesheets,
      hideIf: (appConfig) => !hasTimers(appConfig),
    },
    hr_menu_timesheets: {
      title: 'Hr_Timesheets',
      icon: 'clock-history',
      screen: 'TimesheetListScreen',
      compatibilityYAV: forTimesheets,
    },
    hr_menu_expensesSeparator: { title: 'Hr_Expenses', separator: true },
    hr_menu_expenseLines: {
      title: 'Hr_ExpenseLines',
      icon: 'receipt',
      screen: 'ExpenseLinesListScreen',
    },
    hr_menu_expenses: {
      title: 'Hr_Expenses',
      icon: 'credit-card-fill',
      screen: 'ExpenseListScreen',
    },
  },
  screens: { ...ExpenseScreens, ...TimeScreens },
  translations: { en: () => en, fr: () => fr },
  reducers: { ...expenseReducers, ...timeReducers },
  models: {
    objectFields: hr_modelAPI,
    sortFields: hr_sortFields,
    searchFields: hr_searchFields,
    typeObjects: hr_typeObjects,
    formsRegister: hr_formsRegister,
    headerRegisters: useHrHeaders,
  },
  requiredConfig: ['AppExpense', 'AppTimesheet'],
};
