import type { ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ActiveCartScreen: undefined;
    /** Without a line it adds one. */
    CartLineDetailsScreen: { cartLineId?: number } | undefined;
    CatalogScreen: undefined;
  }
}

export const CartScreens: ModuleScreens = {};
