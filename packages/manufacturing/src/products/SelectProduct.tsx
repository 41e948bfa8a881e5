/*
 * Searches for a product to add to an order and decides where the user goes next. SelectProduct is
 * the bare search, whose caller says what a selection does; SelectLineProduct builds on it for the
 * consumed and produced kinds.
 */
import { EntryScreen, uncheckedScreen, useNavigation } from '@yav/core';
import { ProductSearchBar, type StockProductRecord } from '@yav/stock';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { OrderBand } from '../orders/OrderBand';
import type { ProductKind } from './ProductKind';

type SelectProductProps = {
  manufOrder: ManufOrderRecord;
  scanKey: string;
  /**
   * Called only with a product: a change that empties the search bar is dropped.
   */
  onSelect: (product: StockProductRecord) => void;
};

/** Asks which product is to be added to an order. */
export const SelectProduct = ({ manufOrder, scanKey, onSelect }: SelectProductProps) => (
  <EntryScreen header={<OrderBand order={manufOrder} />}>
    <ProductSearchBar
      scanKey={scanKey}
      isFocus
      changeScreenAfter
      onChange={(product) => product && onSelect(product)}
    />
  </EntryScreen>
);

type SelectLineProductProps = Pick<SelectProductProps, 'manufOrder'> & { kind: ProductKind };

/**
 * A product with a tracking number configuration leads to the tracking screen first, which needs
 * the whole order for its band; another one opens the details at once, with just the order's id.
 */
export function SelectLineProduct({ kind, manufOrder }: SelectLineProductProps) {
  const { navigate } = useNavigation();
  const { screens, scanKeys } = kind;
  return (
    <SelectProduct
      manufOrder={manufOrder}
      scanKey={scanKeys.product}
      onSelect={(product) =>
        product.trackingNumberConfiguration
          ? navigate(uncheckedScreen(screens.selectTracking), { manufOrder, product })
          : navigate(uncheckedScreen(screens.details), { manufOrderId: manufOrder.id, product })
      }
    />
  );
}
