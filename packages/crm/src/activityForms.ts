import type { FormsRegister } from '@yav/core';

/** The forms of leads, opportunities, catalogs and events. */
export const activityForms: FormsRegister = {};
