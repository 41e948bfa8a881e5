/*
 * Cuts the fraction without rounding: 1.99 gives "01", and 0.99 gives "00".
 */
import { formatTwoNumber } from './formatTwoNumber';

export const getIntegerPart = (value: number): string =>
  value >= 1 ? formatTwoNumber(Math.trunc(value)) : '00';
