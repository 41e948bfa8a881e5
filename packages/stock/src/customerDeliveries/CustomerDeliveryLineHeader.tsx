/*
 * Fills the shared stock move header with the reference, status and date of a delivery, and with
 * the name, availability and id of one of its lines.
 */
import { StockMove } from '../moveLines/StockMove';
import { StockMoveHeader } from '../moveLines/StockMoveHeader';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

type CustomerDeliveryLineHeaderProps = {
  /**
   * Its status is used twice: it is shown, and it is passed with the record to getStockMoveDate to
   * get the date that goes with it.
   */
  customerDelivery: StockMoveRecord;
  customerDeliveryLine: StockMoveLineRecord;
};

/** The band of the screens about one line. */
export const CustomerDeliveryLineHeader = ({
  customerDelivery,
  customerDeliveryLine,
}: CustomerDeliveryLineHeaderProps) => (
  <StockMoveHeader
    reference={customerDelivery.stockMoveSeq}
    status={customerDelivery.statusSelect}
    date={StockMove.getStockMoveDate(customerDelivery.statusSelect, customerDelivery)}
    lineRef={customerDeliveryLine.name}
    availability={customerDeliveryLine.availableStatusSelect}
    stockMoveLineId={customerDeliveryLine.id}
  />
);
