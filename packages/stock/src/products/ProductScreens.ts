import { lazyScreen, type ModuleScreen } from '@yav/core';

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

export const ProductScreens: Record<string, ModuleScreen> = {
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
