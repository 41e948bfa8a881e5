/*
 * Declares the product screens of the stock module in three steps that belong together: the
 * parameters that each route takes, the lazily loaded components, and the table that ties a
 * route's name to its title, component and options. A screen that is added needs its entry in each
 * of them, under the same name.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockProductRecord } from './StockProductRecord';

/**
 * All members are optional, so the indicator screen can be opened with any part of them.
 */
export type StockIndicatorDetailsParams = {
  /** Of the figure, as `StockIndicator` numbers them. */
  type?: number;
  /** The product in the store if absent. */
  productId?: number | null;
  stockLocationId?: number | null;
  companyId?: number | null;
};

/** What the stock shown with a product is limited to. */
type StockLimits = { companyID?: number | null; stockLocationId?: number | null };

declare module '@yav/core' {
  interface ScreenParams {
    ProductListScreen: undefined;
    /**
     * An id is enough here, while the image and variant routes need the whole record, since they
     * show or use its fields without reading it.
     */
    ProductStockDetailsScreen: { product: { id: number } };
    ProductStockIndicatorDetails: StockIndicatorDetailsParams;
    ProductDetailsScreen: StockLimits & { product: { id: number } };
    ProductImageScreen: { product: StockProductRecord };
    /** The product is the one whose siblings are listed, itself among them. */
    ProductListVariantScreen: StockLimits & { product: StockProductRecord };
  }
}

/**
 * The second argument names the export to take from the loaded module, so renaming the component
 * means changing this string too.
 */
export const ProductListScreen = lazyScreen(
  () => import('./ProductListScreen'),
  'ProductListScreen',
);
export const ProductStockDetailsScreen = lazyScreen(
  () => import('../productStock/ProductStockDetailsScreen'),
  'ProductStockDetailsScreen',
);
export const ProductDetailsScreen = lazyScreen(
  () => import('./ProductDetailsScreen'),
  'ProductDetailsScreen',
);
export const ProductImageScreen = lazyScreen(
  () => import('./ProductImageScreen'),
  'ProductImageScreen',
);
export const ProductListVariantScreen = lazyScreen(
  () => import('./ProductListVariantScreen'),
  'ProductListVariantScreen',
);
export const ProductStockIndicatorDetails = lazyScreen(
  () => import('../productStock/ProductStockIndicatorDetails'),
  'ProductStockIndicatorDetails',
);

/**
 * The keys are the route names that `navigate` is called with. Only the product list can be used
 * as a shortcut.
 */
export const ProductScreens: ModuleScreens = {
  ProductListScreen: {
    title: 'Stock_Product',
    component: ProductListScreen,
    options: { shadedHeader: false },
    isUsableOnShortcut: true,
  },
  ProductStockDetailsScreen: {
    title: 'Stock_Product',
    component: ProductStockDetailsScreen,
    actionID: 'stock_product_stockDetails',
  },
  ProductDetailsScreen: {
    title: 'Stock_ProductDetails',
    component: ProductDetailsScreen,
    actionID: 'stock_product_details',
  },
  ProductImageScreen: { title: 'Stock_Product', component: ProductImageScreen },
  ProductListVariantScreen: { title: 'Stock_Variants', component: ProductListVariantScreen },
  ProductStockIndicatorDetails: { title: 'Stock_Product', component: ProductStockIndicatorDetails },
};
