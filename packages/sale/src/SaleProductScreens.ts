import type { ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ProductSaleListScreen: undefined;
    ProductSaleDetailsScreen: { productId: number };
    ComplementaryProductsScreen: undefined;
    ProductSalePriceListsScreen: undefined;
    VariantProductsScreen: undefined;
  }
}

export const SaleProductScreens: ModuleScreens = {};
