/*
 * Checks a scanned product against the line's and then chooses the next screen. A tracked product
 * leads to the choice of its tracking number, others straight to the line's details.
 */
import { type LooseRecord, uncheckedScreen, useNavigation } from '@yav/core';
import type { ReactNode } from 'react';
import { ProductSearchBar } from '../products/ProductSearchBar';
import type { StockProductRecord } from '../products/StockProductRecord';
import { isTracked } from '../utils/isTrackingNumberMissing';
import { LineCheckScreen } from './LineCheckScreen';
import type { LineRoutes } from './useLineOpening';

export type LineCheckProps = {
  routes: LineRoutes;
  /** The screen's own: the move or inventory and the line. Without a line, one is being created. */
  params: LooseRecord;
  header: ReactNode;
};

/** Has the user scan the product of a line before the line opens. */
export function ProductCheckScreen({ routes, params, header }: LineCheckProps) {
  const navigation = useNavigation();
  const { itemName, lineName } = routes;
  // Absent while a line is being created.
  const line = params[lineName];

  const openLine = (product: StockProductRecord) => {
    if (isTracked(product)) {
      // Passes on all params with the full product, as the tracking number is still to be chosen.
      navigation.navigate(uncheckedScreen(routes.selectTrackingScreen), { ...params, product });
    } else {
      // Passes ids for line and product; the line's id is undefined for a new line.
      navigation.navigate(uncheckedScreen(routes.lineDetailsScreen), {
        [itemName]: params[itemName],
        [`${lineName}Id`]: line?.id,
        productId: product.id,
      });
    }
  };

  // A line without a product expects null, which no pick matches; without a line, undefined lets
  // any product through.
  return (
    <LineCheckScreen<StockProductRecord>
      header={header}
      expectedId={line ? (line.product?.id ?? null) : undefined}
      errorText="Stock_ErrorProduct"
      onChecked={openLine}
      renderPicker={(handlePick) => (
        <ProductSearchBar
          scanKey={routes.productScanKey}
          isFocus
          changeScreenAfter
          onChange={handlePick}
        />
      )}
    />
  );
}
