import { toWellFormedText } from '../values/texts';

/** Writes a value into a link so that it can't end there and begin another parameter. */
export const encodeLinkValue = (value: string | number): string =>
  encodeURI(toWellFormedText(String(value))).replace(/[&#+=]/g, encodeURIComponent);
