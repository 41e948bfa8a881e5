import type { FormsRegister } from '@yav/core';

export const equipmentForms: FormsRegister = {};
