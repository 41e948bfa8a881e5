import { useQuantityFormat } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { ComponentProps } from 'react';
import { LineCard } from '../moveLines/LineCard';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import type { InventoryLineRecord } from './InventoryRecord';
import { getCountState } from './lineCount';

type InventoryLineCardProps = Pick<
  ComponentProps<typeof LineCard>,
  'productName' | 'locker' | 'onPress' | 'style'
> &
  Pick<InventoryLineRecord, 'currentQty' | 'realQty'> & {
    /** Its name. */
    unit?: string;
    trackingNumber?: TrackingNumberRecord | null;
  };

/** A line of an inventory; its frame tells what the count came to. */
export function InventoryLineCard({
  currentQty,
  realQty,
  unit = '',
  trackingNumber,
  ...card
}: InventoryLineCardProps) {
  const formatQuantity = useQuantityFormat();
  const { successColor, cautionColor, secondaryColor } = useThemeColor();
  const frameColors = {
    doneStatus: successColor,
    diffStatus: cautionColor,
    unDoneStatus: secondaryColor,
  };
  return (
    <LineCard
      {...card}
      frameColor={frameColors[getCountState({ currentQty, realQty })]}
      quantities={[
        ['Stock_DatabaseQty', `${formatQuantity(currentQty)} ${unit}`],
        ['Stock_PhysicalQty', `${formatQuantity(realQty)} ${unit}`],
      ]}
      trackingNumberSeq={trackingNumber?.trackingNumberSeq}
    />
  );
}
