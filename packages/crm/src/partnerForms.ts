import type { FormsRegister } from '@yav/core';

/** The forms of prospects, clients and contacts. */
export const partnerForms: FormsRegister = {};
