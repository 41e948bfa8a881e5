/*
 * Builds the requests that create, search and change tracking numbers, and the one that sets a
 * number on a stock move line. The functions keep no state: they turn their arguments into a
 * request and return what the core's helper returns. Writes to an existing record carry its
 * version beside its id.
 */
import { createStandardSearch, getActionApi, getSearchCriterias, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from './TrackingNumberRecord';

export type NewTrackingNumber = {
  qty: number | string;
  product: Partial<StockProductRecord>;
  trackingNumberSeq: string;
  origin?: string | null;
};

export type LineTrackingNumber = {
  stockMoveLineId: number;
  /**
   * Sent as the line's `version`; a line that was written since then has a newer one.
   */
  stockMoveLineVersion?: number;
  trackingNumber: Partial<TrackingNumberRecord>;
};

/**
 * `qty` goes out under the name `counter`; the other fields keep their names.
 */
export const createTrackingNumberApi = ({
  qty,
  product,
  trackingNumberSeq,
  origin,
}: NewTrackingNumber) =>
  writeRecord({
    model: MODEL.TrackingNumber,
    data: { counter: qty, product, trackingNumberSeq, origin },
    description: 'create tracking number',
  });

/**
 * The text is matched under `stock_trackingNumber` whatever `fieldKey` is, since that key goes to
 * `createStandardSearch` separately. The product criterion is added for any id but null and
 * undefined: with `productId` 2 the criteria hold two entries, without it one.
 */
export const searchTrackingNumberFilterApi = ({
  productId,
  searchValue,
  page = 0,
  fieldKey = 'stock_trackingNumber',
}: {
  productId?: number | null;
  searchValue?: string | null;
  page?: number;
  fieldKey?: string;
}) =>
  createStandardSearch({
    model: MODEL.TrackingNumber,
    criteria: [
      getSearchCriterias('stock_trackingNumber', searchValue),
      ...(productId != null
        ? [{ fieldName: 'product.id', operator: '=' as const, value: productId }]
        : []),
    ],
    fieldKey,
    sortKey: 'stock_trackingNumber',
    page,
    provider: 'model',
  });

/**
 * The id stands in the data and, through `isIdInUrl`, in the address too.
 */
export const updateStockMoveLineTrackingNumberApi = ({
  stockMoveLineId,
  stockMoveLineVersion,
  trackingNumber,
}: LineTrackingNumber) =>
  writeRecord({
    model: MODEL.StockMoveLine,
    data: { id: stockMoveLineId, version: stockMoveLineVersion, trackingNumber },
    isIdInUrl: true,
    description: 'add tracking number on stock move line',
  });

/** A tracking number read as part of a line names its version `$version`. */
export const updateTrackingNumberApi = ({
  id,
  $version,
  version,
  ...fields
}: TrackingNumberRecord & { $version?: number }) =>
  getActionApi().send({
    url: `/ws/rest/${MODEL.TrackingNumber}/${id}`,
    method: 'post',
    body: { data: { ...fields, version: $version ?? version } },
    description: 'Update tracking number',
    matchers: {
      modelName: MODEL.TrackingNumber,
      id,
      fields: Object.fromEntries(Object.keys(fields).map((name) => [`data.${name}`, name])),
    },
  });
