import { getOwnedList, getSlice, useDispatch, useEffectInFront, useSelector } from '@yav/core';
import { useMemo, useRef } from 'react';
import { getRacks, getRacksOwner, type RackState, type RacksOwner } from './rackSlice';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

/** Where the store keeps the lines of a kind of move. */
type LinePlace = {
  storeKey: string;
  lineList: string;
  /** Where the move's goods stand on a shelf. */
  location: 'fromStockLocation' | 'toStockLocation';
};

/** The order of lines changes with each one saved, their lockers don't. */
const isSameOwner = (left: RacksOwner | undefined | null, right: RacksOwner) =>
  left?.stockId === right.stockId &&
  left.productIds.length === right.productIds.length &&
  right.productIds.every((id) => left.productIds.includes(id));

function findLocker(
  { racksOwner, racksList }: RackState,
  stockId: number | null,
  { product }: StockMoveLineRecord,
) {
  if (racksOwner?.stockId !== stockId) return '';
  return racksList[racksOwner.productIds.indexOf(product?.id)]?.[0]?.rack ?? '';
}

/**
 * The lines, each with the locker where its product lies at the location. Another `occasion` (by
 * identity) asks again: for all of them, or for the only one that is in view.
 */
export function useLockers(
  lines: StockMoveLineRecord[],
  stockId: number | null,
  occasion?: unknown,
  lineInView?: StockMoveLineRecord,
) {
  const dispatch = useDispatch();
  const rack: RackState = useSelector((state) => state.rack);
  const latestOwner = rack.latestRequest?.owner;
  const askedLines = useRef<StockMoveLineRecord[]>([]);
  const askedFor = useRef(occasion);

  useEffectInFront(() => {
    if (lines.length === 0) return;
    const search = { stockId, LineList: lines };
    const isAskedAgain = askedFor.current !== occasion;
    askedFor.current = occasion;
    if (isAskedAgain) {
      askedLines.current = lineInView
        ? askedLines.current.filter((line) => line !== lineInView)
        : [];
    }
    // Saving one leaves the others as they are; a list that was read again holds none of them.
    const areKnown = lines.some((line) => askedLines.current.includes(line));
    if (!isAskedAgain && areKnown && isSameOwner(latestOwner, getRacksOwner(search))) return;
    // A further page brings lines to those that are there. A locker that was changed may be anyone's,
    // and an answer that is still under way will be dropped.
    const knownLines = latestOwner && !rack.loadingRacks ? askedLines.current : [];
    askedLines.current = lines;
    dispatch(getRacks({ ...search, knownLines }));
  }, [dispatch, lines, stockId, latestOwner, rack.loadingRacks, occasion, lineInView]);

  return useMemo(
    () => lines.map((line) => ({ ...line, locker: findLocker(rack, stockId, line) })),
    [lines, stockId, rack],
  );
}

/** The loaded lines of a move, each with the locker where its product lies. */
export function useLinesWithRacks(move: StockMoveRecord | null | undefined, place: LinePlace) {
  const lineState = useSelector((state) => getSlice(state, place.storeKey));
  const lines: StockMoveLineRecord[] = getOwnedList(lineState, place.lineList, move?.id);
  const isOwner = move != null && lineState?.listOwners?.[place.lineList] === move.id;
  return {
    lines: useLockers(lines, move?.[place.location]?.id ?? null, move),
    totalNumberLines: (isOwner ? lineState.totalNumberLines : null) as number | null,
  };
}

const LINE_PLACES = {
  customerDelivery: {
    storeKey: 'customerDeliveryLine',
    lineList: 'customerDeliveryLineList',
    location: 'fromStockLocation',
  },
  internalMove: {
    storeKey: 'internalMoveLine',
    lineList: 'internalMoveLineList',
    location: 'fromStockLocation',
  },
  supplierArrival: {
    storeKey: 'supplierArrivalLine',
    lineList: 'supplierArrivalLineList',
    location: 'toStockLocation',
  },
} satisfies Record<string, LinePlace>;

export function useCustomerLinesWithRacks(customerDelivery?: StockMoveRecord | null) {
  const { lines, ...rest } = useLinesWithRacks(customerDelivery, LINE_PLACES.customerDelivery);
  return { customerDeliveryLineList: lines, ...rest };
}

export function useInternalLinesWithRacks(internalMove?: StockMoveRecord | null) {
  const { lines, ...rest } = useLinesWithRacks(internalMove, LINE_PLACES.internalMove);
  return { internalMoveLineList: lines, ...rest };
}

export function useSupplierLinesWithRacks(supplierArrival?: StockMoveRecord | null) {
  const { lines, ...rest } = useLinesWithRacks(supplierArrival, LINE_PLACES.supplierArrival);
  return { supplierArrivalLineList: lines, ...rest };
}
