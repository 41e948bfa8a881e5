import type { ModuleScreens } from '@yav/core';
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

export const SaleOrderScreens: ModuleScreens = {};
