import type { Module } from '@yav/core';
import { CartScreens } from './CartScreens';
import { catalogTools } from './catalogTools';
import { isCartHidden } from './isCartHidden';
import { sale_modelAPI } from './models/sale_modelAPI';
import { sale_searchFields } from './models/sale_searchFields';
import { sale_sortFields } from './models/sale_sortFields';
import { sale_typeObjects } from './models/sale_typeObjects';
import { SaleClientScreens } from './SaleClientScreens';
import { SaleOrderScreens } from './SaleOrderScreens';
import { SaleProductScreens } from './SaleProductScreens';
import { saleReducers } from './saleReducers';
import { en } from './translations/en';
import { fr } from './translations/fr';
import { useSaleHeaders } from './useSaleHeaders';

export const SaleModule: Module = {
  name: 'app-sale',
  title: 'Sale_Sales',
  subtitle: 'Sale_Sales',
  icon: 'graph-up-arrow',
  compatibilityYAV: { moduleName: 'zolvec-sale', downToVersion: '8.2.0' },
  menus: {
    sale_menu_cartSeparator: { title: 'Sale_Cart', separator: true, hideIf: isCartHidden },
    sale_menu_activeCart: {
      title: 'Sale_ActiveCart',
      icon: 'basket2-fill',
      screen: 'ActiveCartScreen',
      hideIf: isCartHidden,
    },
    sale_menu_catalog: {
      title: 'Sale_Catalog',
      icon: 'cart-plus',
      screen: 'CatalogScreen',
      hideIf: isCartHidden,
    },
    sale_menu_salesFollowUpSeparator: { title: 'Sale_SalesFollowUp', separator: true },
    sale_menu_product: {
      title: 'Sale_ProductsServices',
      icon: 'tags',
      screen: 'ProductSaleListScreen',
    },
    sale_menu_quotations: {
      title: 'Sale_SaleQuotations',
      icon: 'file-earmark-text',
      screen: 'SaleQuotationsScreen',
    },
    sale_menu_orders: {
      title: 'Sale_SaleOrders',
      icon: 'file-earmark-ruled',
      screen: 'SaleOrdersScreen',
    },
    sale_menu_clients: {
      title: 'Sale_Clients',
      icon: 'people-fill',
      screen: 'ClientSaleListScreen',
    },
  },
  screens: {
    ...SaleProductScreens,
    ...SaleOrderScreens,
    ...SaleClientScreens,
    ...CartScreens,
  },
  translations: { en: () => en, fr: () => fr },
  reducers: saleReducers,
  models: {
    objectFields: sale_modelAPI,
    searchFields: sale_searchFields,
    sortFields: sale_sortFields,
    typeObjects: sale_typeObjects,
    headerRegisters: useSaleHeaders,
  },
  requiredConfig: ['AppSale'],
  globalTools: catalogTools,
};
