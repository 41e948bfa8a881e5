import { type RecordCardProps, RecordList, type RecordListTable, useDispatch } from '@yav/core';
import { memo, useEffect } from 'react';
import { ExpenseLineDetailCard } from '../expenseLines/ExpenseLineDetailCard';
import type { ExpenseLineRecord } from '../expenseLines/ExpenseLineRecord';
import { expenseLineReducer } from '../expenseLines/expenseLineReducer';
import type { ExpenseRecord } from '../expenses/ExpenseRecord';
import type { ExpenseLineMode } from '../models/ExpenseLineType';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';

const LineOfExpense = memo(
  ({ record, owner, onOpen }: RecordCardProps<ExpenseLineRecord, ExpenseRecord>) => (
    <ExpenseLineDetailCard
      line={record}
      isOpen={owner.statusSelect === REPORT_STATUS.Draft}
      onEdit={() => onOpen(record)}
    />
  ),
);

type LineTable = RecordListTable<ExpenseLineRecord, ExpenseRecord>;

const createTable = (place: LineTable['place']): LineTable => ({
  place,
  Card: LineOfExpense,
  screen: 'ExpenseLineFormScreen',
  getParams: (line) => ({ expenseLine: line, idExpense: line.expense?.id }),
});

const { generalExpenseLineList, kilometricExpenseLineList } = expenseLineReducer.places;
const TABLES = {
  general: createTable(generalExpenseLineList),
  kilometric: createTable(kilometricExpenseLineList),
};

type ExpenseLinesProps = { expense: ExpenseRecord; mode: ExpenseLineMode };

/** The lines of one kind. They follow their report: whatever changes a line reads it again. */
export function ExpenseLines({ expense, mode }: ExpenseLinesProps) {
  const dispatch = useDispatch();
  const { place: hiddenPlace } = TABLES[mode === 'general' ? 'kilometric' : 'general'];
  // The other kind may have got its first line.
  useEffect(() => {
    dispatch(hiddenPlace.search({ expenseId: expense.id }));
  }, [dispatch, hiddenPlace, expense]);
  return <RecordList key={mode} table={TABLES[mode]} owner={expense} occasion={expense} />;
}
