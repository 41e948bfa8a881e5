import { checkNullString, splitInTwo } from './texts';

export type NumberText = string | number | null | undefined;

const toText = (value: NumberText): string => (Number.isNaN(value) ? '' : String(value ?? ''));

/** The number that a record holds, perhaps as a text; 0 where there is none. */
export const readNumber = (value: NumberText): number => Number(value ?? 0) || 0;

/** As people add: 0.1 and 0.2 are 0.3, not 0.30000000000000004. */
export const addDecimals = (number: number, more: number): number =>
  Number((number + more).toFixed(10));

/**
 * Writes a number or the number at the start of a text; zero where there is nothing. A text without
 * a number stays as it is: it says more than that it is none.
 */
export function toFixedText(value: NumberText, decimals: number): string {
  const text = toText(value);
  const number = checkNullString(text) ? 0 : Number.parseFloat(text);
  return Number.isNaN(number) ? text : number.toFixed(decimals);
}

const twoDecimals = (value: string | number) => toFixedText(value, 2);

/** Writes a number for display, its thousands grouped. */
export function formatNumber(
  value: NumberText,
  decimalSpacer = '.',
  thousandSpacer = ' ',
  formatter: (value: string | number) => string | number = twoDecimals,
): string {
  const text = toText(value);
  const result = formatter(checkNullString(text) ? 0 : text);
  const [integerPart = '', decimalPart] = splitInTwo(result) ?? [];
  // A minus sign isn't a digit: no spacer may follow it.
  const grouped = integerPart.replace(/\B(?=(\d{3})+(?!\d))/g, () => thousandSpacer);
  return checkNullString(decimalPart) ? grouped : `${grouped}${decimalSpacer}${decimalPart}`;
}

/** The plain text, with "." as its decimal point, of a number that was written for display. */
export function unformatNumber(text: unknown, decimalSpacer = '.', thousandSpacer = ' '): string {
  if (checkNullString(text)) {
    return '0';
  }
  return (text as string).split(thousandSpacer).join('').replace(decimalSpacer, '.');
}

export function roundHalf(value: number): number {
  return Math.round(value * 2) / 2;
}

/** To the nearest whole number; exactly one half goes down. */
export function roundInteger(value: number): number {
  const integer = Math.floor(value);
  return value <= integer + 0.5 ? integer : integer + 1;
}

export function getIntegerPart(value: number | string): number {
  return Math.floor(Number(value));
}

export function isHalf(value: number): boolean {
  return value - Math.floor(value) > 0;
}
