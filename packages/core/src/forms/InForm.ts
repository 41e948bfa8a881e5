import type { LooseRecord } from '../values/records';

/** What a picker in a form gets of the form's record. */
export type InForm = { objectState?: LooseRecord };
