/*
 * Lists the products that an order consumes and books tapped pieces straight from the rows. A
 * row's count goes to `useConsumption`, which turns it into a new total and dispatches the write
 * with the versions of line and order. The table adds a product filter and chips for the state of
 * a line, and the shared `ProdProductList` shows it for the order of the route.
 */
import {
  type RecordCardProps,
  type RecordListTable,
  rowChipsFilter,
  type ScreenProps,
  useDispatch,
  useNavigation,
  usePermitted,
  useTranslator,
} from '@yav/core';
import { StockIndicator } from '@yav/stock';
import { addDecimals, useThemeColor } from '@yav/ui';
import { memo } from 'react';
import { MODEL } from '../models/MODEL';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { ConsumedProductGlobalCard } from './ConsumedProductGlobalCard';
import { createLineOpening } from './createLineOpening';
import { createProductFilter } from './createProductFilter';
import type { ProdProductLine } from './ProdProductLine';
import { ProdProductList } from './ProdProductList';
import { CONSUMED } from './ProductKind';
import { updateProdProductOfManufOrder } from './prodProductSlice';
import { useIsInProgress } from './useIsInProgress';

/** Adds pieces to what the line holds, also if the write before has just changed that. */
function useConsumption(line: ProdProductLine, { id, version }: ManufOrderRecord) {
  const dispatch = useDispatch();
  // The write carries a total, not a difference, so it must start from the newest quantity. If the
  // row was drawn with 2 pieces and the write before made them 4, one more tap has to send 5;
  // counting from the row would give 3, with an old version.
  return (count: number, before?: { payload?: unknown }) => {
    const reread = before?.payload as ProdProductLine[] | undefined;
    // Without a write before, or if its lines don't include this one, the line as it was drawn is
    // used.
    const newest = reread?.find((row) => row.id === line.id) ?? line;
    return dispatch(
      updateProdProductOfManufOrder({
        type: 'consumed',
        stockMoveLineId: newest.stockMoveLineId,
        stockMoveLineVersion: newest.stockMoveLineVersion,
        prodProductQty: addDecimals(Number(newest.realQty ?? 0), count),
        manufOrderId: id,
        manufOrderVersion: version,
      }),
    );
  };
}

const ConsumedProductRow = memo(
  ({ record: line, owner: order, onOpen }: RecordCardProps<ProdProductLine, ManufOrderRecord>) => {
    // The location button asks for the product's stock in the order's company. The other one opens
    // the child orders of the whole order, not just the one that makes this product.
    const { navigate } = useNavigation();
    const { readonly } = usePermitted({ modelName: MODEL.ProdProduct });
    // Pieces can be added while the order is in progress and the user may write; if either fails,
    // the plus button is hidden.
    const isOpen = useIsInProgress(order);
    return (
      <ConsumedProductGlobalCard
        productName={line.productName}
        plannedQty={line.plannedQty}
        consumedQty={line.realQty}
        missingQty={line.missingQty}
        availableQty={line.availableStock}
        unitName={line.unit?.unitName}
        trackingNumber={line.trackingNumber?.trackingNumberSeq}
        stockMoveLineId={line.stockMoveLineId}
        stockMoveLineVersion={line.stockMoveLineVersion}
        isSubOF={line.subManufOrderId != null}
        disableMore={readonly || !isOpen}
        onMorePress={useConsumption(line, order)}
        onPress={() => onOpen(line)}
        onLocationPress={() =>
          navigate('ProductStockIndicatorDetails', {
            type: StockIndicator.type.AvailableStock,
            productId: line.productId,
            companyId: order.company?.id,
          })
        }
        onSubOfPress={() => navigate('ChildrenManufOrderListScreen', { manufOrder: order })}
      />
    );
  },
);

/**
 * The keys must be those that `getStates` returns, or a chip would match no line. With 9 planned,
 * 2 taken and 1 missing, a line belongs to the first two chips; with 9 planned, 9 taken and none
 * missing, to the last one alone.
 */
function useStateChips() {
  const { t } = useTranslator();
  const { errorColor, plannedColor, successColor } = useThemeColor();
  return [
    { key: 'missingStatus', title: t('Manufacturing_Status_Missing'), color: errorColor },
    { key: 'partiallyStatus', title: t('Manufacturing_Status_ToPick'), color: plannedColor },
    { key: 'finishedStatus', title: t('Manufacturing_Status_Consumed'), color: successColor },
  ];
}

/** A line can lack pieces in the stock and be incomplete as well. */
const getStates = ({ missingQty, plannedQty, realQty }: ProdProductLine) => [
  ...(Number(missingQty ?? 0) > 0 ? ['missingStatus'] : []),
  Number(plannedQty ?? 0) > Number(realQty ?? 0) ? 'partiallyStatus' : 'finishedStatus',
];

/**
 * Kept outside the component, so the table and its filters stay the same objects from render to
 * render.
 */
const CONSUMED_PRODUCTS: RecordListTable<ProdProductLine, ManufOrderRecord> = {
  place: CONSUMED.lines,
  Card: ConsumedProductRow,
  useOpening: createLineOpening(CONSUMED),
  filters: [
    createProductFilter('product_manufacturing-order-consumed-product-list'),
    rowChipsFilter<ProdProductLine>('states', { useItems: useStateChips, getKey: getStates }),
  ],
};

export const ConsumedProductListScreen = ({
  route: { params },
}: ScreenProps<'ConsumedProductListScreen'>) => (
  <ProdProductList kind={CONSUMED} table={CONSUMED_PRODUCTS} manufOrder={params.manufOrder} />
);
