/*
 * Wires the line list of one move to its kind: the kind names the store slice, the fetch action,
 * the scan key and the row component. Lines come from the store joined with their racks, and the
 * loading flags are read from the same slice. Pressing a row and finding a line by search both
 * lead to the opening functions of one hook.
 */
import { useSelector } from '@yav/core';
import { Screen } from '@yav/ui';
import { useCallback, useMemo } from 'react';
import { LineListView } from './LineListView';
import { MoveHeader } from './MoveHeader';
import type { MoveKind } from './MoveKind';
import { StockMoveLine } from './StockMoveLine';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import { useLineOpening } from './useLineOpening';
import { useLinesWithRacks } from './useLinesWithRacks';
import { useMoveLineStatusItems } from './useMoveLineStatusItems';

/** All lines of a move. */
export function MoveLineListScreen({ kind, move }: { kind: MoveKind; move: StockMoveRecord }) {
  const { itemName, Row } = kind;
  const lineState = useSelector((state: any) => state[kind.linePlace.storeKey]);
  const { lines } = useLinesWithRacks(move, kind.linePlace);
  const { openLine, openFoundLine } = useLineOpening(kind, move);
  const statusItems = useMoveLineStatusItems();

  // The key is built from the kind: an itemName of supplierArrival gives supplierArrivalId.
  // Memoized, so the filters stay the same object until the move's id changes.
  const filters = useMemo(() => ({ [`${itemName}Id`]: move.id }), [itemName, move.id]);
  // LineListView filters again whenever this function changes, hence the stable callback.
  const getStatus = useCallback(
    (line: StockMoveLineRecord) => StockMoveLine.getStockMoveLineStatus(line, move),
    [move],
  );
  // Depends on the whole move, as the row draws from it and not just from the line.
  const renderLine = useCallback(
    ({ item }: { item: StockMoveLineRecord }) => <Row move={move} line={item} onOpen={openLine} />,
    [Row, move, openLine],
  );

  return (
    <Screen removeSpaceOnTop>
      <LineListView<StockMoveLineRecord>
        header={<MoveHeader move={move} />}
        lines={lines}
        loading={lineState[kind.loadingLines]}
        moreLoading={lineState.moreLoading}
        isListEnd={lineState.isListEnd}
        sliceFunction={kind.fetchLines}
        sliceFunctionData={filters}
        statusItems={statusItems}
        getStatus={getStatus}
        scanKey={kind.listScanKey}
        onLineFound={openFoundLine}
        renderListItem={renderLine}
      />
    </Screen>
  );
}
