import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockProductRecord } from './StockProductRecord';

/** What the stock shown with a product is limited to. */
type StockLimits = { companyID?: number | null; stockLocationId?: number | null };

declare module '@yav/core' {
  interface ScreenParams {
    ProductListScreen: undefined;
    ProductDetailsScreen: StockLimits & { product: { id: number } };
    ProductImageScreen: { product: StockProductRecord };
    /** The product is the one whose siblings are listed, itself among them. */
    ProductListVariantScreen: StockLimits & { product: StockProductRecord };
  }
}

export const ProductListScreen = lazyScreen(
  () => import('./ProductListScreen'),
  'ProductListScreen',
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

export const ProductScreens: ModuleScreens = {
  ProductListScreen: {
    title: 'Stock_Product',
    component: ProductListScreen,
    options: { shadedHeader: false },
    isUsableOnShortcut: true,
  },
  ProductDetailsScreen: {
    title: 'Stock_ProductDetails',
    component: ProductDetailsScreen,
    actionID: 'stock_product_details',
  },
  ProductImageScreen: { title: 'Stock_Product', component: ProductImageScreen },
  ProductListVariantScreen: { title: 'Stock_Variants', component: ProductListVariantScreen },
};
