import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { CustomerRecord } from './customers/CustomerRecord';

declare module '@yav/core' {
  interface ScreenParams {
    /** With a customer, the list starts with his. */
    SaleQuotationsScreen: { customer?: CustomerRecord } | undefined;
    SaleOrdersScreen: { customer?: CustomerRecord } | undefined;
    SaleOrderDetailsScreen: { saleOrderId: number };
    SaleOrderLineListScreen: { saleOrderId: number };
    SaleOrderLineDetailsScreen: { saleOrderLineId: number; saleOrderId: number };
    SaleQuotationCreationScreen: undefined;
  }
}

export const SaleQuotationsScreen = lazyScreen(
  () => import('./orders/SaleQuotationsScreen'),
  'SaleQuotationsScreen',
);
export const SaleOrdersScreen = lazyScreen(
  () => import('./orders/SaleOrdersScreen'),
  'SaleOrdersScreen',
);
export const SaleOrderDetailsScreen = lazyScreen(
  () => import('./orderDetails/SaleOrderDetailsScreen'),
  'SaleOrderDetailsScreen',
);
export const SaleOrderLineListScreen = lazyScreen(
  () => import('./orderLines/SaleOrderLineListScreen'),
  'SaleOrderLineListScreen',
);
export const SaleOrderLineDetailsScreen = lazyScreen(
  () => import('./orderLines/SaleOrderLineDetailsScreen'),
  'SaleOrderLineDetailsScreen',
);
export const SaleQuotationCreationScreen = lazyScreen(
  () => import('./quotation/SaleQuotationCreationScreen'),
  'SaleQuotationCreationScreen',
);

const options = { shadedHeader: false };

export const SaleOrderScreens: ModuleScreens = {
  SaleQuotationsScreen: {
    title: 'Sale_SaleQuotations',
    component: SaleQuotationsScreen,
    actionID: 'sale_saleQuotation_list',
    options,
    isUsableOnShortcut: true,
  },
  SaleOrdersScreen: {
    title: 'Sale_SaleOrders',
    component: SaleOrdersScreen,
    options,
    isUsableOnShortcut: true,
  },
  SaleOrderDetailsScreen: {
    title: 'Sale_SaleQuotation',
    component: SaleOrderDetailsScreen,
    actionID: 'sale_saleOrder_details',
    options,
  },
  SaleOrderLineListScreen: {
    title: 'Sale_SaleQuotation',
    component: SaleOrderLineListScreen,
    actionID: 'sale_saleOrder_details',
    options,
  },
  SaleOrderLineDetailsScreen: {
    title: 'Sale_SaleQuotation',
    component: SaleOrderLineDetailsScreen,
    actionID: 'sale_saleOrderLine_details',
    options,
  },
  SaleQuotationCreationScreen: {
    title: 'Sale_SaleQuotation',
    component: SaleQuotationCreationScreen,
  },
};
