import { checkNullString } from './checkNullString';

/** The plain text, with "." as its decimal point, of a number that was written for display. */
export function unformatNumber(text: unknown, decimalSpacer = '.', thousandSpacer = ' '): string {
  if (checkNullString(text)) {
    return '0';
  }
  return (text as string).split(thousandSpacer).join('').replace(decimalSpacer, '.');
}
