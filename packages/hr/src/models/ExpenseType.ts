export const ExpenseType = {
  /** Whose reports a list shows: the user's own, or those that wait for him. */
  mode: { personnal: 'myExpenseMode', validation: 'toValidateMode' },
} as const;

export type ExpenseMode = (typeof ExpenseType.mode)[keyof typeof ExpenseType.mode];
