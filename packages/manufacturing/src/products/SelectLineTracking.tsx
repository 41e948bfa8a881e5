/*
 * Shows the order and the chosen product, lets the user search for one of its tracking numbers and
 * then opens the details screen of the kind. Nothing is written here: the details get the order's
 * id, the product and the number, and as there is no line among them, saving there adds a new one.
 */
import { EntryScreen, uncheckedScreen, useNavigation } from '@yav/core';
import { type StockProductRecord, TrackingNumberSearchBar } from '@yav/stock';
import { ClearableCard } from '@yav/ui';
import type { ReactNode } from 'react';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import type { ProductKind } from './ProductKind';

type SelectLineTrackingProps = {
  kind: ProductKind;
  manufOrder: ManufOrderRecord;
  /**
   * The details show this record as it is, since there is no line yet by which to read it.
   */
  product: StockProductRecord;
  /** Above the search. */
  children?: ReactNode;
};

/** Asks which pieces of a tracked product are to be added to an order. */
export function SelectLineTracking({
  kind,
  manufOrder,
  product,
  children,
}: SelectLineTrackingProps) {
  const { navigate } = useNavigation();
  return (
    <EntryScreen header={<OrderBand order={manufOrder} />}>
      <ClearableCard valueTxt={product.name} clearable={false} />
      {children}
      <TrackingNumberSearchBar
        product={product}
        scanKey={kind.scanKeys.trackingNumber}
        isFocus
        changeScreenAfter
        onChange={(trackingNumber) =>
          trackingNumber &&
          navigate(uncheckedScreen(kind.screens.details), {
            manufOrderId: manufOrder.id,
            product,
            trackingNumber,
          })
        }
      />
    </EntryScreen>
  );
}
