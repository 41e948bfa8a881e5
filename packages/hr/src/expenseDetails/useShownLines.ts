import { useStoredList } from '@yav/core';
import { useState } from 'react';
import { expenseLineReducer } from '../expenseLines/expenseLineReducer';
import { type ExpenseLineMode, ExpenseLineType } from '../models/ExpenseLineType';

const { general, kilometric } = ExpenseLineType.modes;
const { generalExpenseLineList, kilometricExpenseLineList } = expenseLineReducer.places;

export type ShownLines = {
  mode: ExpenseLineMode;
  /** Undefined until they are read. */
  totals: Record<ExpenseLineMode, number | undefined>;
  /** Counts where a report has both kinds. */
  setMode: (mode: ExpenseLineMode) => void;
};

/** The lines of a report are shown by their kind: which one, and how many there are of each. */
export function useShownLines(idExpense: number): ShownLines {
  const [chosenMode, setMode] = useState<ExpenseLineMode>(general);
  const totals = {
    general: useStoredList(generalExpenseLineList, idExpense).total,
    kilometric: useStoredList(kilometricExpenseLineList, idExpense).total,
  };
  const onlyMode = totals.general === 0 && totals.kilometric ? kilometric : general;
  const hasBoth = totals.general && totals.kilometric;
  return { mode: hasBoth ? chosenMode : onlyMode, totals, setMode };
}
