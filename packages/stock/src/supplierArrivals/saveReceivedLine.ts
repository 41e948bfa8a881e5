import { isDone, type StoreAction } from '@yav/core';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { updateTrackingNumber } from '../trackingNumbers/trackingNumberSlice';
import { fetchSupplierArrivalLine, updateSupplierArrivalLine } from './supplierArrivalLineSlice';

type ReceivedLine = Parameters<typeof updateSupplierArrivalLine>[0] & {
  trackingNumber?: TrackingNumberRecord | null;
  /** Of the tracking number, as entered. */
  origin?: string | null;
};

/**
 * Saves a line, and before it the origin that was entered for its tracking number. Whichever isn't
 * done, the next press sends what is still to be sent, with the newest versions.
 */
export const saveReceivedLine =
  ({ trackingNumber, origin, ...line }: ReceivedLine): StoreAction =>
  async (dispatch) => {
    if (!trackingNumber || (origin ?? '') === (trackingNumber.origin ?? '')) {
      return dispatch(updateSupplierArrivalLine(line));
    }
    const saved = await dispatch(updateTrackingNumber({ ...trackingNumber, origin }));
    const completed = isDone(saved) ? await dispatch(updateSupplierArrivalLine(line)) : saved;
    if (!isDone(completed)) {
      await dispatch(fetchSupplierArrivalLine({ supplierArrivalLineId: line.stockMoveLineId }));
    }
    return completed;
  };
