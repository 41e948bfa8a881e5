import { formatNumber, useDigitFormat, usePriceFormat } from '@yav/ui';
import { useCallback } from 'react';
import { useTranslator } from './useTranslator';

type NumberText = string | number | null | undefined;
type DigitFormat = ReturnType<typeof useDigitFormat>;

const createNumberFormat = (useDecimals: () => DigitFormat | undefined) => () => {
  const formatDigits = useDecimals();
  const { t } = useTranslator();

  return useCallback(
    (value?: NumberText) =>
      formatNumber(value, t('Base_DecimalSpacer'), t('Base_ThousandSpacer'), formatDigits),
    [t, formatDigits],
  );
};

/** Writes quantities as the user's language does: "1 500,00" in French. */
export const useQuantityFormat = createNumberFormat(useDigitFormat);

/** The same for prices, which have decimals of their own. */
export const useUnitPriceFormat = createNumberFormat(usePriceFormat);

/** The same for hours and amounts, which keep two decimals whatever quantities and unit prices have. */
export const useTwoDecimalFormat = createNumberFormat(() => undefined);
