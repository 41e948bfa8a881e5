import type { ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ClientSaleListScreen: undefined;
    ClientSaleDetailsScreen: { customerId: number };
  }
}

export const SaleClientScreens: ModuleScreens = {};
