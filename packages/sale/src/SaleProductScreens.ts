import { lazyScreen, type ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ProductSaleListScreen: undefined;
    ProductSaleDetailsScreen: { productId: number };
    // These three show what belongs to the product that is open.
    ComplementaryProductsScreen: undefined;
    ProductSalePriceListsScreen: undefined;
    VariantProductsScreen: undefined;
  }
}

export const ProductSaleListScreen = lazyScreen(
  () => import('./products/ProductSaleListScreen'),
  'ProductSaleListScreen',
);
export const ProductSaleDetailsScreen = lazyScreen(
  () => import('./products/ProductSaleDetailsScreen'),
  'ProductSaleDetailsScreen',
);
export const ComplementaryProductsScreen = lazyScreen(
  () => import('./products/ComplementaryProductsScreen'),
  'ComplementaryProductsScreen',
);
export const ProductSalePriceListsScreen = lazyScreen(
  () => import('./products/ProductSalePriceListsScreen'),
  'ProductSalePriceListsScreen',
);
export const VariantProductsScreen = lazyScreen(
  () => import('./products/VariantProductsScreen'),
  'VariantProductsScreen',
);

const options = { shadedHeader: false };

export const SaleProductScreens: ModuleScreens = {
  ProductSaleListScreen: {
    title: 'Sale_ProductsServices',
    component: ProductSaleListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ProductSaleDetailsScreen: {
    title: 'Sale_ProductService',
    component: ProductSaleDetailsScreen,
    actionID: 'sale_product_details',
    options,
  },
  ComplementaryProductsScreen: {
    title: 'Sale_ComplementaryProducts',
    component: ComplementaryProductsScreen,
    options,
  },
  ProductSalePriceListsScreen: {
    title: 'Sale_ProductPriceLists',
    component: ProductSalePriceListsScreen,
    options,
  },
  VariantProductsScreen: { title: 'Sale_Variants', component: VariantProductsScreen, options },
};
