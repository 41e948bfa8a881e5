import { type Decimal, type TextKey, useQuantityFormat, useTranslator } from '@yav/core';
import type { ObjectCardText } from '@yav/ui';

type LineTexts = {
  productName?: string;
  plannedQty?: Decimal;
  /** What was taken or made, and how that is called. */
  doneQty?: Decimal;
  doneTitle: TextKey;
  unitName?: string;
  trackingNumber?: string | null;
};

/** What a card tells of a product of an order. */
export function useLineTexts({
  productName,
  plannedQty,
  doneQty,
  doneTitle,
  unitName = '',
  trackingNumber,
}: LineTexts): ObjectCardText[] {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  const getQuantityText = (title: TextKey, quantity?: Decimal) => ({
    indicatorText: `${t(title)}:`,
    displayText: `${formatQuantity(quantity)} ${unitName}`,
  });
  return [
    { displayText: productName, isTitle: true },
    getQuantityText('Manufacturing_PlannedQty', plannedQty),
    getQuantityText(doneTitle, doneQty),
    {
      iconName: 'qr-code',
      indicatorText: `${t('Manufacturing_TrackingNumber')}:`,
      displayText: trackingNumber,
      hideIf: !trackingNumber,
    },
  ];
}
