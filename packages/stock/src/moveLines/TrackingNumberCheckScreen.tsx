import { type LooseRecord, uncheckedScreen, useNavigation } from '@yav/core';
import type { ReactNode } from 'react';
import { ProductNameCard } from '../products/ProductNameCard';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import { TrackingNumberSearchBar } from '../trackingNumbers/TrackingNumberSearchBar';
import { LineCheckScreen } from './LineCheckScreen';
import type { LineCheckProps } from './ProductCheckScreen';

type TrackingNumberCheckScreenProps = LineCheckProps & {
  productName?: string;
  /** In place of the plain search among the product's tracking numbers. */
  renderPicker?: (
    handlePick: (picked: TrackingNumberRecord | null) => void,
    params: LooseRecord,
  ) => ReactNode;
};

/** Has the user scan the tracking number of a line before the line opens. */
export function TrackingNumberCheckScreen({
  routes,
  params,
  header,
  productName,
  renderPicker,
}: TrackingNumberCheckScreenProps) {
  const navigation = useNavigation();
  const { itemName, lineName } = routes;
  const { [itemName]: item, [lineName]: line, product } = params;

  const openLine = (trackingNumber: TrackingNumberRecord) =>
    navigation.navigate(uncheckedScreen(routes.lineDetailsScreen), {
      [itemName]: item,
      [`${lineName}Id`]: line?.id,
      productId: product.id,
      trackingNumber,
    });

  return (
    <LineCheckScreen<TrackingNumberRecord>
      header={header}
      expectedId={line ? (line.trackingNumber?.id ?? null) : undefined}
      errorText="Stock_ErrorTrackingNumber"
      onChecked={openLine}
      renderPicker={(handlePick) => (
        <>
          <ProductNameCard name={productName} />
          {renderPicker?.(handlePick, params) ?? (
            <TrackingNumberSearchBar
              product={product}
              scanKey={routes.trackingNumberScanKey}
              isFocus
              changeScreenAfter
              onChange={handlePick}
            />
          )}
        </>
      )}
    />
  );
}
