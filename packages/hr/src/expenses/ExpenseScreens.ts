/*
 * Registers the four expense screens with the app: the types of their parameters, their
 * components, which load on demand, and the title and options of each. The names must agree in all
 * three places, as navigation goes by them.
 */
import { lazyScreen, type MetaFile, type ModuleScreens } from '@yav/core';
import type { ExpenseLineRecord } from '../expenseLines/ExpenseLineRecord';
import type { ExpenseLineMode } from '../models/ExpenseLineType';
import type { ExpenseMode } from '../models/ExpenseType';

/**
 * Merges the screens into the interface of the core package, so the parameters of a navigation are
 * checked by the compiler. A screen marked undefined takes none.
 */
declare module '@yav/core' {
  interface ScreenParams {
    ExpenseLinesListScreen: undefined;
    ExpenseListScreen: undefined;
    ExpenseDetailsScreen: {
      idExpense: number;
      expenseMode?: ExpenseMode;
      /** The user has just created the report. */
      isManualCreation?: boolean;
    };
    ExpenseLineFormScreen: {
      /** The line to edit; without it the form creates one. */
      expenseLine?: ExpenseLineRecord;
      /** The report that the line belongs to, or is to be added to. */
      idExpense?: number;
      /**
       * Belongs with idExpense: it is the report's version, not the line's.
       */
      versionExpense?: number;
      modeExpense?: ExpenseLineMode;
      /** A receipt that was photographed. */
      justificationMetaFile?: MetaFile;
    };
  }
}

/**
 * The import stands inside a function, so the module isn't loaded until that is called. The second
 * argument has to be the name of the module's export.
 */
export const ExpenseLinesListScreen = lazyScreen(
  () => import('../expenseLines/ExpenseLinesListScreen'),
  'ExpenseLinesListScreen',
);
export const ExpenseListScreen = lazyScreen(
  () => import('./ExpenseListScreen'),
  'ExpenseListScreen',
);
export const ExpenseDetailsScreen = lazyScreen(
  () => import('../expenseDetails/ExpenseDetailsScreen'),
  'ExpenseDetailsScreen',
);
export const ExpenseLineFormScreen = lazyScreen(
  () => import('../expenseLineForm/ExpenseLineFormScreen'),
  'ExpenseLineFormScreen',
);

const options = { shadedHeader: false };

/**
 * The actionID of the list of lines is the same string that its screen uses for its header
 * entries, so the two must change together. The details screen has no isUsableOnShortcut: it is
 * the one screen here that can't do without a parameter, idExpense.
 */
export const ExpenseScreens: ModuleScreens = {
  ExpenseLinesListScreen: {
    title: 'Hr_ExpenseLines',
    component: ExpenseLinesListScreen,
    actionID: 'hr_expenseLine_list',
    isUsableOnShortcut: true,
  },
  ExpenseListScreen: {
    title: 'Hr_Expenses',
    component: ExpenseListScreen,
    actionID: 'hr_expenses_list',
    options,
    isUsableOnShortcut: true,
  },
  ExpenseDetailsScreen: {
    title: 'Hr_Expenses',
    component: ExpenseDetailsScreen,
    actionID: 'hr_expense_details',
    options,
  },
  ExpenseLineFormScreen: {
    title: 'Hr_CreateExpenseLine',
    component: ExpenseLineFormScreen,
    actionID: 'hr_expenseLine_details',
    isUsableOnShortcut: true,
  },
};
