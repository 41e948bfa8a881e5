/*
 * Lists the records that explain one figure of a product's stock. The type in the route picks a
 * list component from a table, and an unknown type gives an empty screen. Real, future and
 * allocated quantities share one list of move lines that differs by its search, while the order
 * and available stock lists are built from a place in the store and a card. The route parameters
 * become one memoised figure, which is passed to the list as its owner and from there to the
 * cards.
 */
import {
  type ListPlace,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  type ServerRecord,
  useNavigation,
  useSelector,
  useTypes,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { type ComponentType, memo, useMemo } from 'react';
import type { StockIndicatorDetailsParams } from '../products/ProductScreens';
import { useProductFromId } from '../products/useProductFromId';
import type { StockLocationLineRecord } from '../stockLocations/StockLocationRecord';
import { AvailableStockIndicatorCard } from './AvailableStockIndicatorCard';
import { OrderQtyIndicatorCard } from './OrderQtyIndicatorCard';
import { productIndicatorsReducer } from './productIndicatorsSlice';
import { StockIndicator } from './StockIndicator';
import type { OrderLineRecord, StockQtyRecord } from './StockIndicatorRecords';
import { StockQtyIndicatorCard } from './StockQtyIndicatorCard';

const { RealQty, FutureQty, AllocatedQty, SaleOrderQty, PurchaseOrderQty, AvailableStock } =
  StockIndicator.type;
/**
 * The slice describes where each list lives in the store, so the tables below refer to these
 * places instead of naming state keys.
 */
const { places } = productIndicatorsReducer;

/** The product, and which of its figures the list explains. */
type Figure = Omit<StockIndicatorDetailsParams, 'productId'> & { id: number };

const StockQtyRow = memo(({ record, owner, onOpen }: RecordCardProps<StockQtyRecord, Figure>) => (
  <StockQtyIndicatorCard {...record} indicatorType={owner.type} onPress={() => onOpen(record)} />
));

const OrderRow = memo(({ record }: RecordCardProps<OrderLineRecord>) => (
  <OrderQtyIndicatorCard {...record} />
));

const AvailableStockRow = memo(
  ({ record, owner }: RecordCardProps<StockLocationLineRecord, Figure>) => (
    <AvailableStockIndicatorCard {...record} companyId={owner.companyId} />
  ),
);

/**
 * Chooses the details screen from the type of the stock move: an internal move, a customer
 * delivery or a supplier arrival.
 */
function useMoveOpening() {
  const { navigate } = useNavigation();
  const { internal, outgoing, incoming } = useTypes().StockMove?.typeSelect ?? {};
  // The map is rebuilt only when navigation or a type value changes, which keeps the opening
  // function stable for the memoised rows.
  return useMemo(() => {
    const openings = new Map([
      [
        internal,
        (id: number) => navigate('InternalMoveDetailsGeneralScreen', { internalMoveId: id }),
      ],
      [
        outgoing,
        (id: number) => navigate('CustomerDeliveryDetailScreen', { customerDeliveryId: id }),
      ],
      [
        incoming,
        (id: number) => navigate('SupplierArrivalDetailsScreen', { supplierArrivalId: id }),
      ],
    ]);
    // A line without a move, or with a type that isn't in the map, opens nothing.
    return {
      openRecord: ({ stockMove }: StockQtyRecord) =>
        stockMove && openings.get(stockMove.typeSelect)?.(stockMove.id),
    };
  }, [navigate, internal, outgoing, incoming]);
}

/**
 * One shared object gives the same identity on every render.
 */
const NO_OPENING = { openRecord: () => {} };
const useNoOpening = () => NO_OPENING;

/**
 * Kept at module level so that the table isn't a new object on each render.
 */
const MOVE_LINES: RecordListTable<StockQtyRecord, Figure> = {
  place: places.stockQtyList,
  Card: StockQtyRow,
  useOpening: useMoveOpening,
};

function MoveLineList({ figure }: { figure: Figure }) {
  const { Realized, Planned } = useTypes().StockMove?.statusSelect ?? {};
  const { id: productId, type, stockLocationId, companyId } = figure;
  // Type 0 searches realized moves. Types 1 and 2 both search planned ones, and only the allocated
  // flag tells them apart.
  return (
    <RecordListScreen
      table={MOVE_LINES}
      owner={figure}
      search={{
        status: type === RealQty ? Realized : Planned,
        isAllocatedQty: type === AllocatedQty,
        productId,
        stockLocationId,
        companyId,
      }}
    />
  );
}

/**
 * Call this at module level only: each call creates a new component type, and doing so during a
 * render would unmount the list and lose its state.
 */
const createList = <T extends ServerRecord>(
  place: ListPlace<T>,
  Card: ComponentType<RecordCardProps<T, Figure>>,
) => {
  const table: RecordListTable<T, Figure> = { place, Card, useOpening: useNoOpening };
  return ({ figure }: { figure: Figure }) => <RecordListScreen table={table} owner={figure} />;
};

/**
 * Keyed by the indicator numbers; a new indicator needs an entry here or its screen stays empty.
 */
const LISTS: Record<number, ComponentType<{ figure: Figure }>> = {
  [RealQty]: MoveLineList,
  [FutureQty]: MoveLineList,
  [AllocatedQty]: MoveLineList,
  [SaleOrderQty]: createList(places.saleOrderQtyList, OrderRow),
  [PurchaseOrderQty]: createList(places.purchaseOrderQtyList, OrderRow),
  [AvailableStock]: createList(places.availableStockList, AvailableStockRow),
};

/** The records behind a figure of a product's stock. */
export function ProductStockIndicatorDetails({
  route,
}: ScreenProps<'ProductStockIndicatorDetails'>) {
  // The default of -1 matches no list, so a route without a type shows the empty screen.
  const { type = -1, productId, stockLocationId, companyId } = route.params ?? {};
  const heldId = useSelector(({ product }) => product.productFromId?.id);
  // When the store already holds the product, null is passed instead of its id. The hook itself
  // must still run on every render.
  useProductFromId(productId === heldId ? null : productId);

  const id = productId ?? heldId;
  // The figure is the owner of the list and a prop of its memoised rows, so a new object on each
  // render would make them all draw again.
  const figure = useMemo(
    () => ({ id, type, stockLocationId, companyId }),
    [id, type, stockLocationId, companyId],
  );
  const List = LISTS[type];
  return List ? <List figure={figure} /> : <Screen removeSpaceOnTop />;
}
