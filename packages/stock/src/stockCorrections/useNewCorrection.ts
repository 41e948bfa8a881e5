import { type ScreenParams, useEnteredValue } from '@yav/core';
import { useState } from 'react';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import type { ProductOrTrackingNumber } from '../trackingNumbers/productTrackingNumberSlice';
import { type ProductPick, splitPick } from '../trackingNumbers/splitPick';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { isTracked } from '../utils/isTrackingNumberMissing';
import { NO_REASON } from './StockCorrectionRecord';
import { useRecordedQuantity } from './useRecordedQuantity';

/** What is asked for, in its order. */
export const STEP = { stockLocation: 0, product_trackingNumber: 1, validation: 3 } as const;

const NOTHING: ProductPick = { product: null, trackingNumber: null };

const getFirstStep = (
  stockLocation: StockLocationRecord | null,
  product: StockProductRecord | null,
): number => {
  if (product) return STEP.validation;
  return stockLocation ? STEP.product_trackingNumber : STEP.stockLocation;
};

/** A correction that is being filled in: first where, then of what, then how much and why. */
export function useNewCorrection(given: ScreenParams['StockCorrectionCreationScreen'] = {}) {
  const [stockLocation, setStockLocation] = useState(given.stockLocation ?? null);
  const [pick, setPick] = useState<ProductPick>({
    product: given.product ?? null,
    trackingNumber: given.trackingNumber ?? null,
  });
  const [added, setAdded] = useState<TrackingNumberRecord | null>(null);
  const [step, setStep] = useState(getFirstStep(stockLocation, pick.product));
  const [reason, setReason] = useState(NO_REASON);
  const [comments, setComments] = useState<string>();
  const { product } = pick;
  const trackingNumber = pick.trackingNumber ?? added;

  const databaseQty = useRecordedQuantity({
    product,
    trackingNumber: isTracked(product) ? trackingNumber : null,
    stockLocation,
  });
  // Until something is typed, the count is what the database holds, once that is known. The missing
  // number of a product is often added after its pieces were counted.
  const [realQty, setRealQty] = useEnteredValue<number | null>(
    [product, pick.trackingNumber, stockLocation].map((record) => record?.id).join('/'),
    databaseQty == null ? null : Number(databaseQty),
  );

  const changePick = (changed: ProductPick) => {
    setPick(changed);
    setAdded(null);
  };
  const goBackTo = (earlierStep: number) => {
    setStep(earlierStep);
    changePick(NOTHING);
    setReason(NO_REASON);
  };

  return {
    stockLocation,
    product,
    trackingNumber,
    step,
    databaseQty,
    realQty,
    setRealQty,
    reason,
    setReason,
    comments,
    setComments,
    changeStockLocation: (location: StockLocationRecord | null) => {
      if (location?.id === stockLocation?.id) return;
      setStockLocation(location);
      if (!location) return goBackTo(STEP.stockLocation);
      // The stock at another location is another one: what was chosen is to be chosen again.
      changePick(NOTHING);
      setStep(STEP.product_trackingNumber);
    },
    changeSubject: (picked: ProductOrTrackingNumber | null) => {
      if (!picked) return goBackTo(STEP.product_trackingNumber);
      changePick(splitPick(picked));
      setStep(STEP.validation);
    },
    addTrackingNumber: setAdded,
  };
}
