import { lazyScreen, type ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ActiveCartScreen: undefined;
    /** Without a line it adds one. */
    CartLineDetailsScreen: { cartLineId?: number };
    CatalogScreen: undefined;
  }
}

export const ActiveCartScreen = lazyScreen(
  () => import('./cart/ActiveCartScreen'),
  'ActiveCartScreen',
);
export const CartLineDetailsScreen = lazyScreen(
  () => import('./cart/CartLineDetailsScreen'),
  'CartLineDetailsScreen',
);
export const CatalogScreen = lazyScreen(() => import('./catalog/CatalogScreen'), 'CatalogScreen');

const options = { shadedHeader: false };

export const CartScreens: ModuleScreens = {
  ActiveCartScreen: {
    title: 'Sale_Cart',
    component: ActiveCartScreen,
    actionID: 'sale_active_cart',
    options,
    isUsableOnShortcut: true,
  },
  CartLineDetailsScreen: {
    title: 'Sale_Cart',
    component: CartLineDetailsScreen,
    actionID: 'sale_cartLine_details',
  },
  CatalogScreen: {
    title: 'Sale_Catalog',
    component: CatalogScreen,
    options,
    isUsableOnShortcut: true,
  },
};
