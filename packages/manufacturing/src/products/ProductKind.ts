/*
 * Describes the two kinds of order lines as data, so that the same list, selection and details
 * components serve both. A kind bundles its texts, its places in the store, its route names and
 * its scan keys. The places come from the slice's reducer, which therefore has to be set up before
 * this module runs.
 */
import type { ListPlace, RecordPlace, TextKey } from '@yav/core';
import type { StockProductRecord } from '@yav/stock';
import type { ProdProductLine } from './ProdProductLine';
import type { ProductType } from './prodProductApi';
import { prodProductReducer } from './prodProductSlice';

/** What tells the screens of the products that an order takes from those that it makes. */
export type ProductKind = {
  /**
   * Goes to the server as productType when a product is added, and picks the list to read again
   * after a change of quantity.
   */
  type: ProductType;
  title: TextKey;
  quantityTitle: TextKey;
  /** The parameter of the details screen that holds a line. */
  lineName: string;
  lines: ListPlace<ProdProductLine>;
  /**
   * Separate for each kind, so that the product of a consumed line doesn't replace that of a
   * produced one.
   */
  product: RecordPlace<StockProductRecord | null | undefined>;
  /**
   * Plain strings that the route types can't check, hence the uncheckedScreen around them wherever
   * they are used.
   */
  screens: Record<'list' | 'details' | 'selectProduct' | 'selectTracking', string>;
  scanKeys: Record<'product' | 'trackingNumber', string>;
};

const { places } = prodProductReducer;

export const CONSUMED: ProductKind = {
  type: 'consumed',
  title: 'Manufacturing_ConsumedProduct',
  quantityTitle: 'Manufacturing_ConsumedQty',
  lineName: 'consumedProdProduct',
  lines: places.consumedProductList,
  product: places.consumedProduct,
  screens: {
    list: 'ConsumedProductListScreen',
    details: 'ConsumedProductDetailsScreen',
    selectProduct: 'ConsumedProductSelectProductScreen',
    selectTracking: 'ConsumedProductSelectTrackingScreen',
  },
  scanKeys: {
    product: 'product_manufacturing-order-consumed-product-select',
    trackingNumber: 'tracking-number_manufacturing-order-consumed-product-select',
  },
};

export const PRODUCED: ProductKind = {
  type: 'produced',
  title: 'Manufacturing_ProducedProduct',
  quantityTitle: 'Manufacturing_ProducedQty',
  lineName: 'producedProdProduct',
  lines: places.producedProductList,
  product: places.producedProduct,
  screens: {
    list: 'ProducedProductListScreen',
    details: 'ProducedProductDetailsScreen',
    selectProduct: 'ProducedProductSelectProductScreen',
    selectTracking: 'ProducedProductSelectTrackingScreen',
  },
  scanKeys: {
    product: 'product_manufacturing-order-produced-product-select',
    trackingNumber: 'tracking-number_manufacturing-order-produced-product-select',
  },
};
