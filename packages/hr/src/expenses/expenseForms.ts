import type { FormsRegister } from '@yav/core';

export const expenseForms: FormsRegister = {};
