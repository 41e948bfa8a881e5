import { type TextKey, useQuantityFormat, useTranslator } from '@yav/core';
import type { ObjectCardText } from '@yav/ui';
import type { Quantity } from './ProductStockIndicators';

type QuantityRow = [title: TextKey, quantity: Quantity | undefined, more?: ObjectCardText];

/** The quantities of a card, each with its unit; those that aren't known are left out. */
export function useQuantityTexts(unitName = '') {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  return (...rows: QuantityRow[]): ObjectCardText[] =>
    rows.map(([title, quantity, more]) => ({
      indicatorText: `${t(title)} :`,
      displayText: `${formatQuantity(quantity)} ${unitName}`,
      ...more,
      hideIf: quantity == null || more?.hideIf,
    }));
}
