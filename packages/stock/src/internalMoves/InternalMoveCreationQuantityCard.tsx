/*
 * Shows the product that was picked and takes the quantity to move. A typed quantity goes straight
 * to setMovedQty, and the action button with the cross calls cancelMove, so the card itself keeps
 * no state.
 */
import { checkNullString, useQuantityFormat, useTranslator } from '@yav/core';
import { QuantityCard, Text } from '@yav/ui';

type InternalMoveCreationQuantityCardProps = {
  movedQty: number;
  setMovedQty: (quantity: number) => void;
  cancelMove: () => void;
  productName?: string;
  /** Its sequence. */
  trackingNumber?: string;
  availableQty?: number | string;
  /** Name of the unit. */
  productUnit?: string;
};

export function InternalMoveCreationQuantityCard({
  movedQty,
  setMovedQty,
  cancelMove,
  productName,
  trackingNumber,
  availableQty,
  productUnit = '',
}: InternalMoveCreationQuantityCardProps) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  // The tracking number joins the name when there is one: product Bell with sequence T1 reads
  // "Bell - T1", and without a sequence just "Bell".
  return (
    <QuantityCard
      labelQty={t('Stock_Quantity')}
      defaultValue={movedQty}
      onValueChange={setMovedQty}
      editable
      isBigButton
      actionQty
      iconName="x-lg"
      onPressActionQty={cancelMove}
      translator={t}
    >
      <Text fontSize={16}>
        {checkNullString(trackingNumber) ? productName : `${productName} - ${trackingNumber}`}
      </Text>
      <Text fontSize={16}>
        {`${t('Stock_AvailableQty')} : ${formatQuantity(availableQty)} ${productUnit}`}
      </Text>
    </QuantityCard>
  );
}
