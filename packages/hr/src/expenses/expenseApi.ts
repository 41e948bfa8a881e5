/*
 * Sends the writes on expense reports to the server through the action API. A new report is
 * posted, an existing one is changed by a put whose path names the step and the report, and
 * deletion goes through the core's general record removal.
 */
import { getActionApi, removeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** A report in the state that the user has read. */
type ReadExpense = { expenseId: number; version?: number };

type NewExpense = {
  expenseLineIdList: number[];
  employeeId?: number;
  companyId?: number;
  currencyId?: number;
};

/**
 * Takes expenseId out for the path and sends the rest as the body: refusing { expenseId: 7,
 * version: 2, groundForRefusal: 'x' } puts { version: 2, groundForRefusal: 'x' } to refuse/7.
 */
const change = (service: string, { expenseId, ...body }: ReadExpense, description: string) =>
  getActionApi().send({
    url: `ws/yav/expense/${service}/${expenseId}`,
    method: 'put',
    body,
    description,
  });

export const createExpense = ({ expense }: { expense: NewExpense }) =>
  getActionApi().send({
    url: 'ws/yav/expense/',
    method: 'post',
    body: expense,
    description: 'create expense',
  });

export const quickCreateExpense = () =>
  getActionApi().send({
    url: 'ws/yav/expense/quick-create',
    method: 'post',
    description: 'quick create expense',
  });

export const sendExpense = (expense: ReadExpense) => change('send', expense, 'send expense');

export const validateExpense = (expense: ReadExpense) =>
  change('validate', expense, 'validate expense');

export const refuseExpense = (refusal: ReadExpense & { groundForRefusal: string }) =>
  change('refuse', refusal, 'refuse expense');

export const updateExpense = (addition: ReadExpense & { expenseLineIdList: number[] }) =>
  change('add-line', addition, 'update expense');

export const deleteExpense = ({ expenseId }: { expenseId: number }) =>
  removeRecord({ model: MODEL.Expense, id: expenseId, description: 'delete expense' });
