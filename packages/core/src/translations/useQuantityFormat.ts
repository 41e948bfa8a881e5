/*
 * Gives components a function that writes quantities with the separators of the current language
 * and the decimals set by useDigitFormat.
 */
import { formatNumber, useDigitFormat } from '@yav/ui';
import { useCallback } from 'react';
import { useTranslator } from './useTranslator';

type NumberText = string | number | null | undefined;

/** Writes quantities as the user's language does: "1 500,00" in French. */
export function useQuantityFormat(): (value?: NumberText) => string {
  const formatDigits = useDigitFormat();
  const { t } = useTranslator();

  // The function stays the same between renders until the texts or the digit format change, so it
  // can serve as a dependency of other hooks.
  return useCallback(
    (value) => formatNumber(value, t('Base_DecimalSpacer'), t('Base_ThousandSpacer'), formatDigits),
    [t, formatDigits],
  );
}
