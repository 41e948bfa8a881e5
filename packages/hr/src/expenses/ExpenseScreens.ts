import type { LooseRecord, ModuleScreens, ServerRecord } from '@yav/core';
import type { ExpenseLineMode } from '../models/ExpenseLineType';
import type { ExpenseMode } from '../models/ExpenseType';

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
      expenseLine?: ServerRecord;
      /** The report that the line belongs to, or is to be added to. */
      idExpense?: number;
      versionExpense?: number;
      modeExpense?: ExpenseLineMode;
      /** A receipt that was photographed. */
      justificationMetaFile?: LooseRecord;
    };
  }
}

export const ExpenseScreens: ModuleScreens = {};
