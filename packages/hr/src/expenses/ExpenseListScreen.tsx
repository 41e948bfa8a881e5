/*
 * Shows the user's own reports and those to validate as two tables of one shared screen. Each
 * table names its place in the state, its row and the parameters for the details screen, which is
 * the same for both and is told by the mode which list it was opened from.
 */
import { type RecordCardProps, type RecordListTable, useSelector } from '@yav/core';
import { memo } from 'react';
import { ExpenseType } from '../models/ExpenseType';
import { createStatusFilter } from '../shared/createStatusFilter';
import { ReportListScreen } from '../shared/ReportListScreen';
import { ExpenseCard } from './ExpenseCard';
import type { ExpenseRecord } from './ExpenseRecord';
import { expenseReducer } from './expenseReducer';

const { personnal, validation } = ExpenseType.mode;
const { myExpenseList, expenseToValidateList } = expenseReducer.places;

type ExpenseRowProps = RecordCardProps<ExpenseRecord>;

/**
 * The rows are memoised, so a row renders again only when its record or onOpen changes.
 */
const OwnExpenseRow = memo(({ record, onOpen }: ExpenseRowProps) => (
  <ExpenseCard expense={record} onPress={() => onOpen(record)} />
));

/**
 * Names the employee, since these reports can be those of others.
 */
const ExpenseToValidateRow = memo(({ record, onOpen }: ExpenseRowProps) => (
  <ExpenseCard
    expense={record}
    employeeName={record.employee?.name}
    onPress={() => onOpen(record)}
  />
));

const OWN: RecordListTable<ExpenseRecord> = {
  place: myExpenseList,
  Card: OwnExpenseRow,
  screen: 'ExpenseDetailsScreen',
  getParams: ({ id }) => ({ idExpense: id, expenseMode: personnal }),
  filters: [createStatusFilter('Expense')],
};

const TO_VALIDATE: RecordListTable<ExpenseRecord> = {
  place: expenseToValidateList,
  Card: ExpenseToValidateRow,
  screen: 'ExpenseDetailsScreen',
  getParams: ({ id }) => ({ idExpense: id, expenseMode: validation }),
  placeholder: 'Hr_Employee',
  keepsFound: true,
};

/**
 * Both tables share one occasion, because a single write can concern both: a report that a manager
 * sends himself also joins those to validate.
 */
export const ExpenseListScreen = () => (
  <ReportListScreen
    own={{ title: 'Hr_MyExpenses', table: OWN }}
    toValidate={{ title: 'Hr_ToValidate', table: TO_VALIDATE }}
    occasion={useSelector(({ expense }) => expense.expenseWrites)}
  />
);
