import type { DigitFormat } from '../utils/digitFormats';
import { formatNumber, unformatNumber } from '../utils/numbers';

export type IncrementFormat = {
  isFormatted: boolean;
  decimalSpacer: string;
  thousandSpacer: string;
  writeDecimals: DigitFormat;
};

/** The number of a record value, which may be a text; null when there is none. */
export const toNumber = (value: number | string | null | undefined): number | null => {
  const number = Number.parseFloat(String(value ?? ''));
  return Number.isNaN(number) ? null : number;
};

export const toDisplayText = (value: number | null, format: IncrementFormat): string =>
  format.isFormatted
    ? formatNumber(value, format.decimalSpacer, format.thousandSpacer, format.writeDecimals)
    : String(value ?? 0);

/** The plain number that the user edits, without digit groups. */
export const toEditingText = (text: string, format: IncrementFormat): string =>
  format.isFormatted
    ? unformatNumber(text, format.decimalSpacer, format.thousandSpacer).replace(
        '.',
        format.decimalSpacer || '.',
      )
    : text;

/**
 * Number pads offer a comma or a point whatever the language, so both are decimal marks. Of several
 * marks, as in a pasted "1,234.50", only the last can be it. Nothing typed is 0; NaN when no number.
 */
export const readTypedText = (text: string | null): number => {
  const plain = (text ?? '').replace(/\s/g, '');
  return plain === ''
    ? 0
    : Number.parseFloat(plain.replace(/[.,](?=.*[.,])/g, '').replace(',', '.'));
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
