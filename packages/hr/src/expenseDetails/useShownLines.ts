import { useStoredList } from '@yav/core';
import { useState } from 'react';
import { expenseLineReducer } from '../expenseLines/expenseLineReducer';
import { type ExpenseLineMode, ExpenseLineType } from '../models/ExpenseLineType';

const { general, kilometric } = ExpenseLineType.modes;
const { generalExpenseLineList, kilometricExpenseLineList } = expenseLineReducer.places;

export type ShownLines = {
  mode: ExpenseLineMode;
  totals: Record<ExpenseLineMode, number>;
  /** Counts where a report has both kinds. */
  setMode: (mode: ExpenseLineMode) => void;
};

/** The lines of a report are shown by their kind: which one, and how many there are of each. */
export function useShownLines(idExpense: number): ShownLines {
  const [chosenMode, setMode] = useState<ExpenseLineMode>(general);
  const totals = {
    general: useStoredList(generalExpenseLineList, idExpense).total ?? 0,
    kilometric: useStoredList(kilometricExpenseLineList, idExpense).total ?? 0,
  };
  const onlyMode = totals.general === 0 && totals.kilometric > 0 ? kilometric : general;
  const hasBoth = totals.general > 0 && totals.kilometric > 0;
  return { mode: hasBoth ? chosenMode : onlyMode, totals, setMode };
}
