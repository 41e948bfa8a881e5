import { DateDisplay, useStateLook, useTypes } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OrderLineRecord } from './StockIndicatorRecords';
import { useQuantityTexts } from './useQuantityTexts';

type OrderQtyIndicatorCardProps = Partial<OrderLineRecord> & { style?: StyleProp<ViewStyle> };

/** The line of an open sale or purchase order that makes up a figure of a product's stock. */
export function OrderQtyIndicatorCard({
  saleOrder,
  purchaseOrder,
  qty,
  deliveredQty,
  reservedQty,
  receivedQty,
  unit,
  estimatedShippingDate,
  estimatedReceiptDate,
  deliveryState,
  receiptState,
  style,
}: OrderQtyIndicatorCardProps) {
  const { Stock_SaleOrderLine: saleLine, Stock_PurchaseOrderLine: purchaseLine } = useTypes();
  const getLook = useStateLook();
  const getQuantityTexts = useQuantityTexts(unit?.name);
  const locationName = (saleOrder?.stockLocation ?? purchaseOrder?.stockLocation)?.name;
  const states = [
    { selection: saleLine?.deliveryState, value: deliveryState },
    { selection: purchaseLine?.receiptState, value: receiptState },
  ].map(getLook);

  return (
    <ObjectCard
      touchable={false}
      showArrow={false}
      style={style}
      upperTexts={{
        items: [
          {
            displayText: saleOrder?.saleOrderSeq ?? purchaseOrder?.purchaseOrderSeq,
            isTitle: true,
          },
          { iconName: 'house', displayText: locationName, hideIf: !locationName },
          ...getQuantityTexts(
            ['Stock_Quantity', qty],
            ['Stock_DeliveredQty', deliveredQty],
            ['Stock_AllocatedQty', reservedQty],
            ['Stock_ReceivedQty', receivedQty],
          ),
          {
            customComponent: (
              <DateDisplay
                date={estimatedShippingDate ?? estimatedReceiptDate}
                size={14}
                displayYear
              />
            ),
          },
        ],
      }}
      sideBadges={{
        items: states.map(({ title, color }) => ({
          displayText: title,
          color: color ?? undefined,
        })),
      }}
    />
  );
}
