import { type ServerRecord, useTwoDecimalFormat } from '@yav/core';
import { useCallback } from 'react';

export const getCurrencySymbol = (currency?: ServerRecord | null): string | undefined =>
  currency?.symbol || currency?.name;

/** Writes an amount of money: "1,500.00 €". */
export function useAmountFormat() {
  const formatDecimals = useTwoDecimalFormat();
  return useCallback(
    (amount: number | string | null | undefined, currencySymbol?: string | null) =>
      `${formatDecimals(amount)} ${currencySymbol || '$'}`,
    [formatDecimals],
  );
}
