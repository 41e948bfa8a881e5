/*
 * Lists the lines of one kind for an order, below a band that can lead on to the product
 * selection. RecordScreen hands the order read by its id to OpenList, which asks for the lines
 * with the version of that record and not with that of the one from the route.
 */
import {
  RecordList,
  type RecordListTable,
  RecordScreen,
  uncheckedScreen,
  useNavigation,
  usePermitted,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import { useOpenOrder } from '../orders/useOpenOrder';
import type { ProdProductLine } from './ProdProductLine';
import type { ProductKind } from './ProductKind';
import { useIsInProgress } from './useIsInProgress';

type ProdProductListProps = {
  kind: ProductKind;
  table: RecordListTable<ProdProductLine, ManufOrderRecord>;
  manufOrder: ManufOrderRecord;
};

/**
 * Replaces the route's order with the one that the screen holds, so the two can't be mixed up
 * inside the list.
 */
type OpenListProps = Omit<ProdProductListProps, 'manufOrder'> & { order: ManufOrderRecord };

function OpenList({ kind, table, order }: OpenListProps) {
  const { navigate } = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.ProdProduct });
  // Adding takes both an order in progress and the right to create; otherwise the band gets no
  // handler.
  const isOpen = useIsInProgress(order);
  const addProduct = () =>
    navigate(uncheckedScreen(kind.screens.selectProduct), { manufOrder: order });
  return (
    <RecordList
      table={table}
      owner={order}
      search={{ manufOrderVersion: order.version }}
      header={
        <OrderBand
          order={order}
          title={kind.title}
          onAdd={canCreate && isOpen ? addProduct : undefined}
        />
      }
    />
  );
}

/** What an order takes, or what it makes. */
export const ProdProductList = ({ kind, table, manufOrder }: ProdProductListProps) => (
  <RecordScreen source={useOpenOrder(manufOrder.id)} hasOwnScroll>
    {(order) => <OpenList kind={kind} table={table} order={order} />}
  </RecordScreen>
);
