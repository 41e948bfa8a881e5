import { type ScreenParams, useEnteredValue, useSelector } from '@yav/core';
import { useState } from 'react';
import { useProductIndicators } from '../productStock/useProductIndicators';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import type { ProductOrTrackingNumber } from '../trackingNumbers/productTrackingNumberSlice';
import { type ProductPick, splitPick } from '../trackingNumbers/splitPick';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { NO_REASON } from './StockCorrectionRecord';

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
  const [subject, setSubject] = useState<ProductPick>({
    product: given.product ?? null,
    trackingNumber: given.trackingNumber ?? null,
  });
  const [step, setStep] = useState(getFirstStep(stockLocation, subject.product));
  const [reason, setReason] = useState(NO_REASON);
  const [comments, setComments] = useState<string>();
  const { product, trackingNumber } = subject;

  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  const { indicators } = useProductIndicators({
    productId: stockLocation && product?.id,
    version: product?.version ?? product?.$version,
    companyId,
    stockLocationId: stockLocation?.id,
  });
  // Until something is typed, the count is what the database holds, once that is known.
  const [realQty, setRealQty] = useEnteredValue<number | null>(
    [product, trackingNumber, stockLocation].map((record) => record?.id).join('/'),
    indicators ? Number(indicators.realQty ?? 0) : null,
  );

  const goBackTo = (earlierStep: number) => {
    setStep(earlierStep);
    setSubject(NOTHING);
    setReason(NO_REASON);
  };

  return {
    stockLocation,
    ...subject,
    step,
    databaseQty: indicators?.realQty,
    realQty,
    setRealQty,
    reason,
    setReason,
    comments,
    setComments,
    changeStockLocation: (location: StockLocationRecord | null) => {
      if (location?.id === stockLocation?.id) return;
      setStockLocation(location);
      // The stock at another location is another one: what was chosen is to be chosen again.
      if (location) setStep(STEP.product_trackingNumber);
      else goBackTo(STEP.stockLocation);
    },
    changeSubject: (picked: ProductOrTrackingNumber | null) => {
      if (!picked) return goBackTo(STEP.product_trackingNumber);
      setSubject(splitPick(picked));
      setStep(STEP.validation);
    },
    addTrackingNumber: (added: TrackingNumberRecord) =>
      setSubject({ product, trackingNumber: added }),
  };
}
