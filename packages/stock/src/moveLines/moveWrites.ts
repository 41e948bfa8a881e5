import { type ApiCallOptions, createServerAction, type ReadById, type TextKey } from '@yav/core';
import {
  type LineTrackingNumber,
  updateStockMoveLineTrackingNumberApi,
} from '../trackingNumbers/trackingNumberApi';
import type { MoveLineUpdate, StockMoveWrite } from './stockMoveApi';

/** As `createRecordFetch` makes it. */
type RecordFetch = { byId: ReadById };

type Write<Data> = Pick<ApiCallOptions<Data>, 'fetchFunction'> & { action: TextKey };

const responseOptions = { showToast: true };

/** A write to one kind of move. */
export const createMoveWrite = <Data extends StockMoveWrite>(
  type: string,
  { fetchMove, ...write }: Write<Data> & { fetchMove: RecordFetch },
) =>
  createServerAction<Data>(type, {
    ...write,
    responseOptions,
    afterRefusal: ({ stockMoveId }, { dispatch }) => dispatch(fetchMove.byId(stockMoveId)),
  });

/** Saves what was done of a line; the line then comes first in the list. */
export const createLineUpdate = <Data extends MoveLineUpdate>(
  type: string,
  { fetchLine, ...write }: Write<Data> & { fetchLine: RecordFetch },
) =>
  createServerAction<Data>(type, {
    ...write,
    responseOptions,
    afterSuccess: ({ stockMoveLineId }, { dispatch }) => {
      // Not waited for: the quantity is saved, and the user may go on.
      dispatch(fetchLine.byId(stockMoveLineId, true));
    },
    afterRefusal: ({ stockMoveLineId }, { dispatch }) => dispatch(fetchLine.byId(stockMoveLineId)),
  });

/** Gives a line the tracking number that it lacks. */
export const createLineTracking = (
  type: string,
  { fetchLine, action }: { fetchLine: RecordFetch; action: TextKey },
) =>
  createServerAction<LineTrackingNumber>(type, {
    fetchFunction: updateStockMoveLineTrackingNumberApi,
    action,
    responseOptions,
    afterCall: ({ stockMoveLineId }, { dispatch }) => dispatch(fetchLine.byId(stockMoveLineId)),
  });
