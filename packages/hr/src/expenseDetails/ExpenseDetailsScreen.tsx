import { AnomalyList, RecordScreen, type ScreenProps, useStoredRecord } from '@yav/core';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import { expenseReducer } from '../expenses/expenseReducer';
import { ExpenseDetailsValidationButton } from './ExpenseDetailsValidationButton';
import { ExpenseHeader } from './ExpenseHeader';
import { ExpenseLineSwitchAdd } from './ExpenseLineSwitchAdd';
import { ExpenseLines } from './ExpenseLines';
import { useShownLines } from './useShownLines';

export function ExpenseDetailsScreen({ route }: ScreenProps<'ExpenseDetailsScreen'>) {
  const { idExpense, isManualCreation } = route.params;
  const source = useStoredRecord<ExpenseRecord>(expenseReducer.places.expense, idExpense);
  const lines = useShownLines(idExpense);
  return (
    <RecordScreen
      source={source}
      hasOwnScroll
      header={(expense) => (
        <>
          <ExpenseHeader expense={expense} />
          <ExpenseLineSwitchAdd expense={expense} lines={lines} />
        </>
      )}
      fixedItems={(expense) => (
        <ExpenseDetailsValidationButton expense={expense} isManualCreation={isManualCreation} />
      )}
    >
      {(expense) => (
        <>
          <AnomalyList objectName="expense" objectId={expense.id} occasion={expense} />
          <ExpenseLines expense={expense} mode={lines.mode} />
        </>
      )}
    </RecordScreen>
  );
}
