/*
 * Takes the number of decimals for unit prices from the configuration.
 */
import { useConfig } from '../config/useConfig';
import { type DigitFormat, useDecimals } from './useDecimals';

/** Writes unit prices. */
export function usePriceFormat(): DigitFormat {
  return useDecimals(useConfig().nbDecimalDigitForUnitPrice);
}
