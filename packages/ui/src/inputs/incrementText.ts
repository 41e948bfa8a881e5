import type { DigitFormat } from '../utils/digitFormats';
import { formatNumber, unformatNumber } from '../utils/numbers';

export type IncrementFormat = {
  isFormatted: boolean;
  decimalSpacer: string;
  thousandSpacer: string;
  writeDecimals: DigitFormat;
  /** Stands for no number, where that differs from 0. */
  noneText?: string;
};

/** The number of a record value, which may be a text; null when there is none. */
export const toNumber = (value: number | string | null | undefined): number | null => {
  const number = Number.parseFloat(String(value ?? ''));
  return Number.isNaN(number) ? null : number;
};

export const toDisplayText = (value: number | null, format: IncrementFormat): string => {
  if (value === null && format.noneText !== undefined) return format.noneText;
  return format.isFormatted
    ? formatNumber(value, format.decimalSpacer, format.thousandSpacer, format.writeDecimals)
    : String(value ?? 0);
};

/** The plain number that the user edits, without digit groups. */
export const toEditingText = (text: string, format: IncrementFormat): string =>
  format.isFormatted && text !== format.noneText
    ? unformatNumber(text, format.decimalSpacer, format.thousandSpacer).replace(
        '.',
        format.decimalSpacer || '.',
      )
    : text;

/** One decimal mark at most; or groups of three, as in a pasted "1,234.50", before another mark. */
const NUMBER = /^[-+]?(?:\d*[.,]?\d*|\d{1,3}(?:,\d{3})+\.\d*|\d{1,3}(?:\.\d{3})+,\d*)$/;

/**
 * Number pads offer a comma or a point whatever the language, so both are decimal marks. Nothing
 * typed is 0; NaN when no number, as in "12.5.0": half of it would be another one.
 */
export const readTypedText = (text: string | null): number => {
  const plain = (text ?? '').replace(/\s/g, '');
  if (plain === '') return 0;
  return NUMBER.test(plain)
    ? Number.parseFloat(plain.replace(/[.,](?=.*[.,])/g, '').replace(',', '.'))
    : Number.NaN;
};

/**
 * The editing text after a change to a displayed one, which happens when the field kept its focus
 * after a commit. Only the spacers that were displayed go; a mark that was just typed stays.
 */
export const continueFromDisplay = (
  displayed: string,
  typed: string,
  format: IncrementFormat,
): string => {
  if (!format.isFormatted) return typed;
  const shorter = Math.min(displayed.length, typed.length);
  let start = 0;
  while (start < shorter && displayed[start] === typed[start]) start++;
  let end = 0;
  while (end < shorter - start && displayed.at(-1 - end) === typed.at(-1 - end)) end++;

  const withoutGroups = (part: string) => part.split(format.thousandSpacer).join('');
  const endIndex = typed.length - end;
  return (
    withoutGroups(typed.slice(0, start)) +
    typed.slice(start, endIndex) +
    withoutGroups(typed.slice(endIndex))
  );
};
