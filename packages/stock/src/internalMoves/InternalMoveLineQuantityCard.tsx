/*
 * Combines the entry of the moved quantity with the quantity that is available. Typing goes to
 * setMovedQty, and the action button opens the creation of a stock correction for the same
 * product, location and tracking number. The status of the move closes both.
 */
import { useNavigation, usePermitted, useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { QuantityCard, Text } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type InternalMoveLineQuantityCardProps = {
  /** Of the move. */
  status?: number;
  movedQty: number;
  setMovedQty: (quantity: number) => void;
  /** What is there to be moved; absent while that isn't known. */
  plannedQty?: number | string | null;
  stockProduct?: StockProductRecord;
  originalStockLocation?: StockLocationRecord | null;
  trackingNumber?: TrackingNumberRecord | null;
  readonly?: boolean;
};

/** Where the moved quantity is typed, and the way to put right what the stock says is there. */
export function InternalMoveLineQuantityCard({
  status = 0,
  movedQty,
  setMovedQty,
  plannedQty,
  stockProduct,
  originalStockLocation,
  trackingNumber,
  readonly = false,
}: InternalMoveLineQuantityCardProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const formatQuantity = useQuantityFormat();
  const { StockMove } = useTypes();
  const { canCreate } = usePermitted({ modelName: MODEL.StockCorrection });
  // Relies on the statuses being numbers in the order of the process. Without the types Planned is
  // undefined, a comparison with undefined is false, and the card stays closed.
  const isOpen = status <= StockMove?.statusSelect.Planned;
  // Null and undefined give "-", while 0 is a known quantity and is formatted like the rest.
  const available =
    plannedQty == null ? '-' : `${formatQuantity(plannedQty)} ${stockProduct?.unit?.name ?? ''}`;

  // readonly stops the typing but not the correction, which needs the right to create one, an open
  // move and a known product.
  return (
    <QuantityCard
      labelQty={t('Stock_MovedQty')}
      defaultValue={movedQty}
      onValueChange={setMovedQty}
      editable={!readonly && isOpen}
      isBigButton
      actionQty={canCreate && isOpen && stockProduct !== undefined}
      onPressActionQty={() =>
        navigation.navigate('StockCorrectionCreationScreen', {
          stockLocation: originalStockLocation,
          product: stockProduct,
          trackingNumber,
        })
      }
      translator={t}
    >
      <Text fontSize={16}>{`${t('Stock_AvailableQty')}: ${available}`}</Text>
    </QuantityCard>
  );
}
