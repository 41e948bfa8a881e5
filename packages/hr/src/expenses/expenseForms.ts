/*
 * Registers the form of expense lines under the key hr_Expenseline.
 */
import type { FormsRegister } from '@yav/core';
import { expenseLineForm } from '../expenseLineForm/expenseLineForm';

export const expenseForms: FormsRegister = { hr_Expenseline: () => expenseLineForm };
