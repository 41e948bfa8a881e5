import { filterChipCriteria, getEqualityCriteria, getTypes } from '@yav/core';
import {
  addStockMoveLine,
  fetchStockMove,
  fetchStockMoveLine,
  realizeStockMove,
  type StockMoveSearch,
  searchStockMoveLines,
  searchStockMoves,
  updateStockMoveLine,
} from '../moveLines/stockMoveApi';

const DELIVERY = 'stock_customerDelivery';
const LINE = 'stock_customerDeliveryLine';

type Id = number | null;

type DeliverySearch = StockMoveSearch & { fromStockLocationId?: Id; partnerId?: Id };

export function searchDeliveryFilter({
  fromStockLocationId,
  partnerId,
  ...search
}: DeliverySearch) {
  const { typeSelect, statusSelect } = getTypes().StockMove;
  const shownStatuses = [{ key: statusSelect.Planned }, { key: statusSelect.Realized }];
  return searchStockMoves(
    DELIVERY,
    [
      { fieldName: 'isReversion', operator: '=', value: false },
      { fieldName: 'typeSelect', operator: '=', value: typeSelect.outgoing },
      filterChipCriteria(shownStatuses, 'statusSelect'),
      ...getEqualityCriteria({
        'fromStockLocation.id': fromStockLocationId,
        'partner.id': partnerId,
      }),
    ],
    search,
  );
}

export const fetchCustomerDeliveryApi = ({ customerDeliveryId }: { customerDeliveryId: number }) =>
  fetchStockMove(DELIVERY, customerDeliveryId);

export const addCustomerDeliveryLine = ({
  stockMoveId,
  productId,
  unitId,
  trackingNumberId,
  expectedQty,
  realQty,
  version,
  fromStockLocationId,
}: {
  stockMoveId: number;
  productId?: number;
  unitId?: number;
  trackingNumberId?: Id;
  expectedQty: number;
  realQty: number;
  /** The delivery's. */
  version?: number;
  fromStockLocationId?: number;
}) =>
  addStockMoveLine('add new customer delivery line', stockMoveId, {
    productId,
    unitId,
    trackingNumberId,
    expectedQty,
    realQty,
    conformity: getTypes().StockMove.conformitySelect.None,
    version,
    fromStockLocationId,
  });

export const realizeCustomerDeliveryApi = (delivery: { stockMoveId: number; version?: number }) =>
  realizeStockMove('realize customer delivery', delivery);

export const searchCustomerDeliveryLines = ({
  customerDeliveryId,
  ...search
}: {
  customerDeliveryId: number;
  searchValue?: string | null;
  page?: number;
}) => searchStockMoveLines(LINE, customerDeliveryId, search);

export const fetchCustomerDeliveryLineApi = ({
  customerDeliveryLineId,
}: {
  customerDeliveryLineId: number;
  isWritten?: boolean;
}) => fetchStockMoveLine(LINE, customerDeliveryLineId);

export const updateCustomerDeliveryLineApi = ({
  stockMoveLineId,
  version,
  realQty,
  fromStockLocationId,
}: {
  stockMoveLineId: number;
  version?: number;
  realQty: number;
  fromStockLocationId?: number;
}) =>
  updateStockMoveLine('update customer delivery line qty', stockMoveLineId, {
    version,
    realQty,
    fromStockLocationId,
  });
