/*
 * Puts together the details screen of one sale order. The route's id leads to the stored record,
 * and RecordScreen hands that record to the header, the bottom button and the body, so these parts
 * take a full order and not an id. The body runs from prices over client and contact to the folded
 * cards and the button to the lines. That button's wrapper does a reading of its own, as it needs
 * the number of lines.
 */
import {
  RecordScreen,
  type ScreenProps,
  useFirstRows,
  useStoredList,
  useStoredRecord,
} from '@yav/core';
import { useMemo } from 'react';
import { saleOrderLineReducer } from '../orderLines/saleOrderLineSlice';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { saleOrderReducer } from '../orders/saleOrderSlice';
import { PartnerActionCard } from './PartnerActionCard';
import { SaleOrderBottomButton } from './SaleOrderBottomButton';
import { SaleOrderDropdownCards } from './SaleOrderDropdownCards';
import { SaleOrderHeader } from './SaleOrderHeader';
import { SaleOrderPriceDetails } from './SaleOrderPriceDetails';
import { SaleOrderSeeLinesButton } from './SaleOrderSeeLinesButton';

/**
 * The reading and the total below both go through this place, so the count belongs to the list
 * that was read.
 */
const { saleOrderLineList } = saleOrderLineReducer.places;

/** Reads the lines for their number; they are shown on a screen of their own. */
function OrderLinesButton({ saleOrder }: { saleOrder: SaleOrderRecord }) {
  // Taken out so that the memo below depends on the id alone: a new copy of the same order then
  // makes no new arguments object.
  const saleOrderId = saleOrder.id;
  useFirstRows(
    saleOrderLineList,
    useMemo(() => ({ saleOrderId }), [saleOrderId]),
    saleOrder,
  );
  const { total } = useStoredList(saleOrderLineList, saleOrderId);
  return <SaleOrderSeeLinesButton saleOrderId={saleOrderId} numberLines={total} />;
}

export function SaleOrderDetailsScreen({ route }: ScreenProps<'SaleOrderDetailsScreen'>) {
  const source = useStoredRecord<SaleOrderRecord>(
    saleOrderReducer.places.saleOrder,
    route.params.saleOrderId,
  );
  return (
    <RecordScreen
      source={source}
      header={(saleOrder) => <SaleOrderHeader saleOrder={saleOrder} />}
      fixedItems={(saleOrder) => <SaleOrderBottomButton saleOrder={saleOrder} />}
    >
      {(saleOrder) => (
        <>
          <SaleOrderPriceDetails saleOrder={saleOrder} />
          <PartnerActionCard partner={saleOrder.clientPartner} />
          <PartnerActionCard partner={saleOrder.contactPartner} isContact />
          <SaleOrderDropdownCards saleOrder={saleOrder} />
          <OrderLinesButton saleOrder={saleOrder} />
        </>
      )}
    </RecordScreen>
  );
}
