import type { FormsRegister } from '@yav/core';

/** The forms of notes and survey answers. */
export const interventionForms: FormsRegister = {};
