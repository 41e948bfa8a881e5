/*
 * Defines the searches, the fetch and the writes of expense reports. The searches differ in their
 * owner and criteria, and the writes that change an existing report read it again afterwards. The
 * actions of expense lines build on updateExpense and fetchExpenseById, so an import in the other
 * direction would close a cycle.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  type FollowUpContext,
  getEqualityCriteria,
  type UserRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getToValidateCriteria } from '../shared/getToValidateCriteria';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import type { ExpenseRecord } from './ExpenseRecord';
import * as expenseApi from './expenseApi';

type OwnSearch = { userId?: number | null };

const reports = { model: MODEL.Expense, fieldKey: 'hr_expense' };
/**
 * Maps the userId of a search to the path in the record that it is compared with.
 */
const ofUser = { userId: 'employee.user.id' };

export const searchMyExpense = createRecordSearch<ExpenseRecord, OwnSearch>(
  'expense/searchMyExpense',
  { ...reports, owner: ofUser, action: 'Hr_SliceAction_FetchMyExpense' },
);

/**
 * Takes the user's record instead of an id, because the criteria are built from it. The total is
 * asked for as well.
 */
export const searchExpenseToValidate = createRecordSearch<ExpenseRecord, { user?: UserRecord }>(
  'expense/searchExpenseToValidate',
  {
    ...reports,
    getCriteria: getToValidateCriteria,
    hasTotal: true,
    action: 'Hr_SliceAction_FetchExpenseToValidate',
  },
);

/**
 * Has a fieldKey of its own and so doesn't spread the shared settings above. It is restricted to
 * drafts of the given user, which the picker offers.
 */
export const searchExpenseDraft = createRecordSearch<ExpenseRecord, OwnSearch>(
  'expense/searchExpenseDraft',
  {
    model: MODEL.Expense,
    fieldKey: 'hr_expenseDraft',
    owner: ofUser,
    getCriteria: () => getEqualityCriteria({ statusSelect: REPORT_STATUS.Draft }),
    isWhole: true,
    action: 'Hr_SliceAction_SearchDraftExpense',
  },
);

/**
 * The argument is spelt with a capital, as in { ExpenseId: 4 }; idName and the type parameter have
 * to agree on it.
 */
export const fetchExpenseById = createRecordFetch<ExpenseRecord, 'ExpenseId'>(
  'expense/fetchExpenseById',
  { ...reports, idName: 'ExpenseId', action: 'Hr_SliceAction_FetchExpenseById' },
);

/**
 * Further names for the plain requests that belong to the searches and the fetch.
 */
export const searchMyExpenseApi = searchMyExpense.request;
export const searchExpenseToValidateApi = searchExpenseToValidate.request;
export const searchExpenseDraftApi = searchExpenseDraft.request;
export const getExpense = fetchExpenseById.request;

/** The lists read themselves again after a write; the report is read for whoever has it open. */
const readAgain = ({ expenseId }: { expenseId: number }, { dispatch }: FollowUpContext) =>
  dispatch(fetchExpenseById({ ExpenseId: expenseId }));

export const createExpense = createServerAction('expense/createExpense', {
  fetchFunction: expenseApi.createExpense,
  action: 'Hr_SliceAction_CreateExpense',
  isWrite: true,
});

/**
 * The reply may be empty or lack the id, so a caller must check for it before opening the new
 * report.
 */
export type CreatedExpense = { expenseId?: number } | null | undefined;

/**
 * Takes no argument, and types its reply so that the caller can go on with the created report.
 */
export const quickCreateExpense = createServerAction<void, CreatedExpense>(
  'expense/quickCreateExpense',
  {
    fetchFunction: expenseApi.quickCreateExpense,
    action: 'Hr_SliceAction_QuickCreateExpense',
    isWrite: true,
  },
);

/**
 * The argument must hold expenseId, since the follow-up takes it from there: sending report 4 then
 * fetches { ExpenseId: 4 }.
 */
export const sendExpense = createServerAction('expense/sendExpense', {
  fetchFunction: expenseApi.sendExpense,
  action: 'Hr_SliceAction_SendExpense',
  isWrite: true,
  readAfter: readAgain,
});

/**
 * The fetch that follows brings the new status and version, without which a next step would still
 * send the old version.
 */
export const validateExpense = createServerAction('expense/validateExpense', {
  fetchFunction: expenseApi.validateExpense,
  action: 'Hr_SliceAction_ValidateExpense',
  isWrite: true,
  readAfter: readAgain,
});

/**
 * Reads the report again like the sending does, so an open report shows that it was refused.
 */
export const refuseExpense = createServerAction('expense/refuseExpense', {
  fetchFunction: expenseApi.refuseExpense,
  action: 'Hr_SliceAction_RefuseExpense',
  isWrite: true,
  readAfter: readAgain,
});

/** Adds lines to a report. */
export const updateExpense = createServerAction('expense/updateExpense', {
  fetchFunction: expenseApi.updateExpense,
  action: 'Hr_SliceAction_UpdateExpense',
  isWrite: true,
  // The drafts that are offered may have changed meanwhile.
  afterRefusal: (_, { dispatch, getState }) =>
    dispatch(searchExpenseDraft({ userId: getState().auth.userId })),
  readAfter: readAgain,
});

/**
 * Has no readAfter, unlike the writes before it that change a report: once deleted, there is
 * nothing left to fetch.
 */
export const deleteExpense = createServerAction('expense/deleteExpense', {
  fetchFunction: expenseApi.deleteExpense,
  action: 'Hr_SliceAction_DeleteExpense',
  responseOptions: { isArrayResponse: false, showToast: true },
});
