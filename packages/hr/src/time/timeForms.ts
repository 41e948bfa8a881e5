import type { FormsRegister } from '@yav/core';

export const timeForms: FormsRegister = {};
