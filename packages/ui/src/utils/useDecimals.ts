/*
 * Gives a formatter that keeps its identity until the number of decimals changes.
 */
import { useCallback } from 'react';
import { toFixedText } from './toFixedText';

export type DigitFormat = (value?: string | number | null) => string;

export function useDecimals(decimals: number): DigitFormat {
  return useCallback((value) => toFixedText(value, decimals), [decimals]);
}
