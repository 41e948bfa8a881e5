import { useCallback } from 'react';
import { useConfig } from '../config/useConfig';
import { toFixedText } from './numbers';

export type DigitFormat = (value?: string | number | null) => string;

export function useDecimals(decimals: number): DigitFormat {
  return useCallback((value) => toFixedText(value, decimals), [decimals]);
}

/** Writes quantities. */
export function useDigitFormat(): DigitFormat {
  return useDecimals(useConfig().nbDecimalDigitForQty);
}

/** Writes unit prices. */
export function usePriceFormat(): DigitFormat {
  return useDecimals(useConfig().nbDecimalDigitForUnitPrice);
}
