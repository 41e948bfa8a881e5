import {
  FailedRead,
  getSlice,
  type LooseRecord,
  RecordListScreen,
  useAwaitedRecord,
  useSelector,
  useStoredRecord,
} from '@yav/core';
import type { ComponentProps } from 'react';
import { MoveHeader } from './MoveHeader';
import type { MoveKind } from './MoveKind';
import { ProductCheckScreen } from './ProductCheckScreen';
import { TrackingNumberCheckScreen } from './TrackingNumberCheckScreen';
import { useNewestMove } from './useNewestMove';

type KindProps = { kind: MoveKind; params: LooseRecord };
type Screen = { route: { params: LooseRecord } };

/**
 * The header adds a line to the move that the store holds. Where another menu has left another one
 * there, this one is read again, and nothing is offered until then.
 */
function useMoveOfHeader(kind: MoveKind, id: number) {
  const { storeKey, record } = kind.move;
  const isHeld = useSelector((state) => getSlice(state, storeKey)[record]?.id === id);
  useAwaitedRecord(!isHeld);
  return useStoredRecord(kind.move, isHeld ? null : id);
}

function LineList({ kind, params }: KindProps) {
  const move = useNewestMove(kind, params);
  const { hasFailed, refresh } = useMoveOfHeader(kind, move.id);
  return (
    <RecordListScreen
      table={kind.lines}
      owner={move}
      occasion={move}
      header={
        <>
          <MoveHeader move={move} />
          {hasFailed && <FailedRead onRetry={refresh} />}
        </>
      }
    />
  );
}

const CheckHeader = ({
  kind: { itemName, lineName, isStockChecked },
  params,
  isProductNamed,
}: KindProps & { isProductNamed?: boolean }) => (
  <MoveHeader
    move={params[itemName]}
    line={params[lineName]}
    isStockChecked={isStockChecked}
    isProductNamed={isProductNamed}
  />
);

/**
 * The screens of its lines that are the same for every kind of move: the list of them all, and the
 * checks of what the user has in hand before a line opens.
 */
export const createLineScreens = (
  kind: MoveKind,
  { renderPicker }: Pick<ComponentProps<typeof TrackingNumberCheckScreen>, 'renderPicker'> = {},
) => ({
  list: ({ route: { params } }: Screen) => <LineList kind={kind} params={params} />,

  selectProduct: ({ route: { params } }: Screen) => (
    <ProductCheckScreen
      routes={kind}
      params={params}
      header={<CheckHeader kind={kind} params={params} isProductNamed />}
    />
  ),

  selectTracking: ({ route: { params } }: Screen) => (
    <TrackingNumberCheckScreen
      routes={kind}
      params={params}
      productName={params.product.fullName ?? params.product.name}
      renderPicker={renderPicker}
      header={<CheckHeader kind={kind} params={params} />}
    />
  ),
});
