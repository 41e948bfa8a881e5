import { checkNullString } from './checkNullString';

export type NumberText = string | number | null | undefined;

/** Writes a number or the number at the start of a text; zero where there is nothing. */
export function toFixedText(value: NumberText, decimals: number): string {
  const text = typeof value === 'number' ? String(value) : value;
  return checkNullString(text)
    ? (0).toFixed(decimals)
    : Number.parseFloat(text as string).toFixed(decimals);
}
