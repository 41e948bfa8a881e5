/*
 * Shows a delivery in the shared partner move header. When the delivery has isIspmRequired set, a
 * badge in the theme's error colour, titled with the ISPM standard, goes inside it.
 */
import { useTranslator } from '@yav/core';
import { Badge, useThemeColor } from '@yav/ui';
import { PartnerMoveHeader } from '../moveLines/PartnerMoveHeader';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

export function CustomerDeliveryHeader({
  customerDelivery: delivery,
}: {
  customerDelivery: StockMoveRecord;
}) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  return (
    <PartnerMoveHeader move={delivery}>
      {delivery.isIspmRequired && <Badge color={errorColor} title={t('Stock_StandardISPM')} />}
    </PartnerMoveHeader>
  );
}
