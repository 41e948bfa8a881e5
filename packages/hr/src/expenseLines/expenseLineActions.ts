import {
  createRecordSearch,
  createServerAction,
  type FollowUpContext,
  readVersion,
} from '@yav/core';
import { fetchExpenseById, updateExpense } from '../expenses/expenseActions';
import { MODEL } from '../models/MODEL';
import type { ExpenseLineBody } from './ExpenseLineBody';
import type { ExpenseLineRecord } from './ExpenseLineRecord';
import * as expenseLineApi from './expenseLineApi';

type OfExpense = { expenseId?: number };
type OfUser = { userId?: number | null };

const lines = { model: MODEL.ExpenseLine, fieldKey: 'hr_expenseLines' };

/** The lines of a report, in the order of their creation. */
const ofExpense = {
  ...lines,
  owner: { expenseId: 'expense.id' },
  sortKey: undefined,
  hasTotal: true,
} as const;

/** The user's lines that no report holds yet. */
export const fetchExpenseLine = createRecordSearch<ExpenseLineRecord, OfUser>(
  'expenseLine/fetchExpenseLine',
  {
    ...lines,
    owner: { userId: 'employee.user.id' },
    getCriteria: () => [expenseLineApi.WITHOUT_EXPENSE],
    action: 'Hr_SliceAction_FetchExpenseLines',
  },
);

export const searchGeneralExpenseLines = createRecordSearch<ExpenseLineRecord, OfExpense>(
  'expenseLine/searchGeneralExpenseLines',
  {
    ...ofExpense,
    getCriteria: () => [{ fieldName: 'generalExpense', operator: 'notNull' }],
    action: 'Hr_SliceAction_SearchGeneralExpenseLines',
  },
);

export const searchKilometricExpenseLines = createRecordSearch<ExpenseLineRecord, OfExpense>(
  'expenseLine/searchKilometricExpenseLines',
  {
    ...ofExpense,
    getCriteria: () => [{ fieldName: 'kilometricExpense', operator: 'notNull' }],
    action: 'Hr_SliceAction_SearchKilometricExpenseLines',
  },
);

export const searchExpenseLinespi = fetchExpenseLine.request;
export const searchGeneralExpenseLinesApi = searchGeneralExpenseLines.request;
export const searchKilometricExpenseLinesApi = searchKilometricExpenseLines.request;

type Change = OfExpense & OfUser;

/** A line changes the total of its report, and what the server finds wrong with it. */
const readExpense = ({ expenseId }: Change, { dispatch }: FollowUpContext) =>
  expenseId !== undefined && dispatch(fetchExpenseById({ ExpenseId: expenseId }));

type Creation = {
  expenseLine: ExpenseLineBody;
  /** The report that the line is added to, in the version that the user has seen. */
  idExpense?: number;
  versionExpense?: number;
};

export const createExpenseLine = createServerAction<Creation>('expenseLine/createExpenseLine', {
  fetchFunction: expenseLineApi.createExpenseLine,
  action: 'Hr_SliceAction_CreateExpenseLine',
  responseOptions: { isArrayResponse: false, showToast: true },
  // The line exists, also if the report doesn't take it: it then waits among those without one.
  afterSuccess: async ({ idExpense, versionExpense }, { dispatch, result }) => {
    if (idExpense === undefined) return;
    const read = fetchExpenseById({ ExpenseId: idExpense });
    await dispatch(
      updateExpense({
        expenseId: idExpense,
        version: await readVersion(dispatch, read, versionExpense),
        expenseLineIdList: [result.expenseLineId],
      }),
    );
  },
});

export const updateExpenseLine = createServerAction<Change & { expenseLine: ExpenseLineBody }>(
  'expenseLine/updateExpenseLine',
  {
    fetchFunction: expenseLineApi.updateExpenseLine,
    action: 'Hr_SliceAction_UpdateExpenseLine',
    isWrite: true,
    // The line may have changed meanwhile: with its old version no further try would pass.
    afterRefusal: ({ expenseId, userId }, { dispatch }) =>
      expenseId === undefined
        ? dispatch(fetchExpenseLine({ userId }))
        : Promise.all([
            dispatch(searchGeneralExpenseLines({ expenseId })),
            dispatch(searchKilometricExpenseLines({ expenseId })),
          ]),
    afterCall: readExpense,
  },
);

export const deleteExpenseLine = createServerAction<Change & { expenseLineId: number }>(
  'expenseLine/deleteExpenseLine',
  {
    fetchFunction: expenseLineApi.deleteExpenseLine,
    action: ({ expenseId }) =>
      expenseId === undefined
        ? 'Hr_SliceAction_DeleteOrphanExpenseLine'
        : 'Hr_SliceAction_DeleteExpenseLine',
    responseOptions: { isArrayResponse: false, showToast: true },
    afterCall: readExpense,
  },
);
