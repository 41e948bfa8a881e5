import { type StoreAction, useDispatch } from '@yav/core';
import type { ComponentProps } from 'react';
import { ProductTrackingNumberSelect } from '../products/ProductTrackingNumberSelect';
import type { LineTrackingNumber } from '../trackingNumbers/trackingNumberApi';
import type { StockMoveLineRecord } from './StockMoveLineRecord';

type MoveLineTrackingNumberSelectProps = Omit<
  ComponentProps<typeof ProductTrackingNumberSelect>,
  'onAddTrackingNumber'
> & {
  line: StockMoveLineRecord;
  /** The store action of this kind of move. */
  write: (line: LineTrackingNumber) => StoreAction;
};

/** Gives the line of a move the tracking number that it lacks. */
export function MoveLineTrackingNumberSelect({
  line: { id: stockMoveLineId, version: stockMoveLineVersion },
  write,
  ...select
}: MoveLineTrackingNumberSelectProps) {
  const dispatch = useDispatch();
  return (
    <ProductTrackingNumberSelect
      {...select}
      onAddTrackingNumber={(trackingNumber) =>
        dispatch(write({ stockMoveLineId, stockMoveLineVersion, trackingNumber }))
      }
    />
  );
}
