/*
 * Takes the number of decimals for quantities from the configuration.
 */
import { useConfig } from '../config/useConfig';
import { type DigitFormat, useDecimals } from './useDecimals';

/** Writes quantities. */
export function useDigitFormat(): DigitFormat {
  return useDecimals(useConfig().nbDecimalDigitForQty);
}
