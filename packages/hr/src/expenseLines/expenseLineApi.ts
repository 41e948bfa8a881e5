/*
 * Describes the server requests for expense lines, for the actions and the day headings to call.
 * Creation and update send the whole body to the web service, deletion goes through the shared
 * record removal, and the count per day is a search with the same restriction to lines without a
 * report that the list uses.
 */
import {
  createStandardSearch,
  getActionApi,
  getEqualityCriteria,
  nothingToAsk,
  removeRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ExpenseLineBody } from './ExpenseLineBody';

type Written = { expenseLine: ExpenseLineBody };

/** Lines that no report holds yet. */
export const WITHOUT_EXPENSE = { fieldName: 'expense', operator: 'isNull' } as const;

/**
 * The action of the same name reads expenseLineId from the reply to add the new line to a report.
 */
export const createExpenseLine = ({ expenseLine }: Written) =>
  getActionApi().send({
    url: 'ws/yav/expense-line/',
    method: 'post',
    body: expenseLine,
    description: 'create expense line',
  });

/**
 * The id is taken from the body into the path, so the body must have one: id 7 gives a path that
 * ends in update/7.
 */
export const updateExpenseLine = ({ expenseLine }: Written) =>
  getActionApi().send({
    url: `ws/yav/expense-line/update/${expenseLine.id}`,
    method: 'put',
    body: expenseLine,
    description: 'update expense line',
  });

/**
 * Passes on the id alone, without a version.
 */
export const deleteExpenseLine = ({ expenseLineId }: { expenseLineId: number }) =>
  removeRecord({ model: MODEL.ExpenseLine, id: expenseLineId, description: 'delete expense line' });

/** Only the total of the reply counts. */
export const getNumberExpenseLineByDate = ({ userId, date }: { userId?: number; date: string }) =>
  userId == null
    ? nothingToAsk()
    : createStandardSearch({
        model: MODEL.ExpenseLine,
        fieldKey: 'hr_expenseLines',
        criteria: [
          ...getEqualityCriteria({ 'employee.user.id': userId, expenseDate: date }),
          WITHOUT_EXPENSE,
        ],
        numberElementsByPage: 1,
        provider: 'model',
      });
