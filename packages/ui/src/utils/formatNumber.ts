import { checkNullString } from './checkNullString';
import { splitInTwo } from './splitInTwo';
import { type NumberText, toFixedText } from './toFixedText';

const twoDecimals = (value: string | number) => toFixedText(value, 2);

/** Writes a number for display, its thousands grouped. */
export function formatNumber(
  value: NumberText,
  decimalSpacer = '.',
  thousandSpacer = ' ',
  formatter: (value: string | number) => string | number = twoDecimals,
): string {
  const text = typeof value === 'number' ? String(value) : value;
  const result = formatter(checkNullString(text) ? 0 : (text as string));
  const [integerPart = '', decimalPart] = splitInTwo(result) ?? [];
  // A minus sign isn't a digit: no spacer may follow it.
  const grouped = integerPart.replace(/\B(?=(\d{3})+(?!\d))/g, () => thousandSpacer);
  return checkNullString(decimalPart) ? grouped : `${grouped}${decimalSpacer}${decimalPart}`;
}
