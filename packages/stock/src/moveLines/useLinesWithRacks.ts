import { getOwnedList, useDispatch, useIsFocused, useSelector } from '@yav/core';
import { useEffect, useMemo, useRef } from 'react';
import { getRacks, getRacksOwner, type RackState, type RacksOwner } from './rackSlice';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

type MoveKind = {
  storeKey: string;
  lineList: string;
  /** Where the move's goods stand on a shelf. */
  location: 'fromStockLocation' | 'toStockLocation';
};

/** The order of lines changes with each one saved, their lockers don't. */
const isSameOwner = (left: RacksOwner | undefined | null, right: RacksOwner) =>
  left?.stockId === right.stockId &&
  left.lineIds.length === right.lineIds.length &&
  right.lineIds.every((id) => left.lineIds.includes(id));

function findLocker({ racksOwner, racksList }: RackState, stockId: number | null, lineId: number) {
  if (racksOwner?.stockId !== stockId) return '';
  return racksList[racksOwner.lineIds.indexOf(lineId)]?.[0]?.rack ?? '';
}

function useLockers(lines: StockMoveLineRecord[], stockId: number | null) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const rack: RackState = useSelector((state) => state.rack);
  const latestOwner = rack.latestRequest?.owner;
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!isFocused || lines.length === 0) return;
    const search = { stockId, LineList: lines };
    if (hasAsked.current && isSameOwner(latestOwner, getRacksOwner(search))) return;
    hasAsked.current = true;
    dispatch(getRacks(search));
  }, [dispatch, isFocused, lines, stockId, latestOwner]);

  return useMemo(
    () => lines.map((line) => ({ ...line, locker: findLocker(rack, stockId, line.id) })),
    [lines, stockId, rack],
  );
}

function useMoveLines(move: StockMoveRecord | null | undefined, kind: MoveKind) {
  const lineState = useSelector((state) => state[kind.storeKey]);
  const lines: StockMoveLineRecord[] = getOwnedList(lineState, kind.lineList, move?.id);
  const isOwner = move != null && lineState?.listOwners?.[kind.lineList] === move.id;
  return {
    lines: useLockers(lines, move?.[kind.location]?.id ?? null),
    totalNumberLines: (isOwner ? lineState.totalNumberLines : null) as number | null,
  };
}

/** The loaded lines of a delivery, each with the locker where its product lies. */
export function useCustomerLinesWithRacks(customerDelivery?: StockMoveRecord | null) {
  const { lines, totalNumberLines } = useMoveLines(customerDelivery, {
    storeKey: 'customerDeliveryLine',
    lineList: 'customerDeliveryLineList',
    location: 'fromStockLocation',
  });
  return { customerDeliveryLineList: lines, totalNumberLines };
}

export function useInternalLinesWithRacks(internalMove?: StockMoveRecord | null) {
  const { lines, totalNumberLines } = useMoveLines(internalMove, {
    storeKey: 'internalMoveLine',
    lineList: 'internalMoveLineList',
    location: 'fromStockLocation',
  });
  return { internalMoveLineList: lines, totalNumberLines };
}

export function useSupplierLinesWithRacks(supplierArrival?: StockMoveRecord | null) {
  const { lines, totalNumberLines } = useMoveLines(supplierArrival, {
    storeKey: 'supplierArrivalLine',
    lineList: 'supplierArrivalLineList',
    location: 'toStockLocation',
  });
  return { supplierArrivalLineList: lines, totalNumberLines };
}
