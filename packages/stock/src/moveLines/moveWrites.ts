import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { type ApiCallOptions, createServerAction, type TextKey } from '@yav/core';
import {
  type LineTrackingNumber,
  updateStockMoveLineTrackingNumberApi,
} from '../trackingNumbers/trackingNumberApi';
import type { MoveLineUpdate, StockMoveWrite } from './stockMoveApi';

/** As `createRecordFetch` makes it; what it takes the id by is told by `idName`. */
type RecordFetch = ((asked: never) => ThunkAction<unknown, unknown, unknown, UnknownAction>) & {
  idName: string;
};

const readRecord = (fetchRecord: RecordFetch, id: number, isWritten = false) =>
  fetchRecord({ [fetchRecord.idName]: id, isWritten } as never);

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
    afterRefusal: ({ stockMoveId }, { dispatch }) => dispatch(readRecord(fetchMove, stockMoveId)),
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
      dispatch(readRecord(fetchLine, stockMoveLineId, true));
    },
    afterRefusal: ({ stockMoveLineId }, { dispatch }) =>
      dispatch(readRecord(fetchLine, stockMoveLineId)),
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
    afterCall: ({ stockMoveLineId }, { dispatch }) =>
      dispatch(readRecord(fetchLine, stockMoveLineId)),
  });
