import { useSelector, useTranslator } from '@yav/core';
import { MoveLineCard, type MoveLineCardProps } from '../moveLines/MoveLineCard';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type CustomerDeliveryLineCardProps = Omit<
  MoveLineCardProps,
  'doneQty' | 'doneLabel' | 'trackingNumberSeq' | 'locationTexts'
> & {
  pickedQty?: MoveLineCardProps['doneQty'];
  stockLocationName?: string;
  trackingNumber?: TrackingNumberRecord | null;
};

export function CustomerDeliveryLineCard({
  pickedQty,
  stockLocationName,
  trackingNumber,
  ...card
}: CustomerDeliveryLineCardProps) {
  const { t } = useTranslator();
  const showsLocation = useSelector(
    ({ appConfig }) => appConfig.stock?.isManageStockLocationOnStockMoveLine === true,
  );

  return (
    <MoveLineCard
      {...card}
      doneQty={pickedQty}
      doneLabel="Stock_PickedQty"
      trackingNumberSeq={trackingNumber?.trackingNumberSeq}
      locationTexts={[
        {
          displayText: stockLocationName,
          indicatorText: `${t('Stock_FromStockLocation')} :`,
          iconName: 'house-down',
          hideIf: !showsLocation,
        },
      ]}
    />
  );
}
