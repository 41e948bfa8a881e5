import { getActionApi, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type Correction = { status: number; comments?: string | null };

const FIELDS = {
  reasonId: 'reason.id',
  status: 'statusSelect',
  realQty: 'realQty',
  comments: 'comments',
};

export const createStockCorrection = ({
  productId,
  stockLocationId,
  reasonId,
  trackingNumberId,
  status,
  realQty,
  comments,
}: Correction & {
  productId?: number;
  stockLocationId?: number;
  reasonId: number | null;
  trackingNumberId: number | null;
  realQty: number;
}) =>
  getActionApi().send({
    url: 'ws/yav/stock-correction/',
    method: 'post',
    body: { productId, stockLocationId, reasonId, trackingNumberId, status, realQty, comments },
    description: 'create stock correction',
    matchers: {
      modelName: MODEL.StockCorrection,
      id: Date.now(),
      fields: {
        ...FIELDS,
        productId: 'product.id',
        stockLocationId: 'stockLocation.id',
        trackingNumberId: 'trackingNumber.id',
      },
    },
  });

export const updateStockCorrection = ({
  stockCorrectionId,
  version,
  realQty,
  status,
  reasonId,
  comments,
}: Correction & {
  stockCorrectionId: number;
  version?: number;
  /** Null leaves what the correction holds. */
  realQty: number | null;
  reasonId: number | null;
}) =>
  getActionApi().send({
    url: `/ws/yav/stock-correction/${stockCorrectionId}`,
    method: 'put',
    body: { version, realQty, status, reasonId, comments },
    description: 'update stock correction',
    matchers: { modelName: MODEL.StockCorrection, id: stockCorrectionId, fields: FIELDS },
  });

export const updateStockCorrectionTrackingNumber = ({
  stockCorrectionId,
  stockCorrectionVersion,
  trackingNumber,
}: {
  stockCorrectionId: number;
  stockCorrectionVersion?: number;
  trackingNumber: TrackingNumberRecord;
}) =>
  writeRecord({
    model: MODEL.StockCorrection,
    data: { id: stockCorrectionId, version: stockCorrectionVersion, trackingNumber },
    isIdInUrl: true,
    description: 'update stock correction tracking number',
  });
