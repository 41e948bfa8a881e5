import { lazyScreen, type ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ClientSaleListScreen: undefined;
    ClientSaleDetailsScreen: { customerId: number };
  }
}

export const ClientSaleListScreen = lazyScreen(
  () => import('./clients/ClientSaleListScreen'),
  'ClientSaleListScreen',
);
export const ClientSaleDetailsScreen = lazyScreen(
  () => import('./clients/ClientSaleDetailsScreen'),
  'ClientSaleDetailsScreen',
);

const options = { shadedHeader: false };

export const SaleClientScreens: ModuleScreens = {
  ClientSaleListScreen: {
    title: 'Sale_Clients',
    component: ClientSaleListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ClientSaleDetailsScreen: {
    title: 'Sale_Client',
    component: ClientSaleDetailsScreen,
    actionID: 'sale_client_details',
    options,
  },
};
