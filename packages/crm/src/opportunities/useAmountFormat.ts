import { type ServerRecord, useTranslator } from '@yav/core';
import { formatNumber } from '@yav/ui';
import { useCallback } from 'react';

export const getCurrencySymbol = (currency?: ServerRecord | null): string | undefined =>
  currency?.symbol || currency?.name;

/** Writes an amount of money: "1,500.00 €". */
export function useAmountFormat() {
  const { t } = useTranslator();
  return useCallback(
    (amount: number | string | null | undefined, currencySymbol?: string | null) =>
      `${formatNumber(amount, t('Base_DecimalSpacer'), t('Base_ThousandSpacer'))} ${currencySymbol || '$'}`,
    [t],
  );
}
