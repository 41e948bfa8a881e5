import { lazyScreen, type Module, uncheckedText } from '@yav/core';
import { CustomerDeliveryScreens } from './customerDeliveries/CustomerDeliveryScreens';
import { useStockHeaders } from './headers/useStockHeaders';
import { InternalMoveScreens } from './internalMoves/InternalMoveScreens';
import { InventoryScreens } from './inventories/InventoryScreens';
import { stock_modelAPI } from './models/stock_modelAPI';
import { stock_searchFields } from './models/stock_searchFields';
import { stock_sortFields } from './models/stock_sortFields';
import { stock_typeObjects } from './models/stock_typeObjects';
import { ProductScreens } from './products/ProductScreens';
import { StockCorrectionScreens } from './stockCorrections/StockCorrectionScreens';
import { stockReducers } from './stockReducers';
import { SupplierArrivalScreens } from './supplierArrivals/SupplierArrivalScreens';
import { en } from './translations/en';
import { fr } from './translations/fr';

export const StockModule: Module = {
  name: 'app-stock',
  // The word is the same in both languages.
  title: uncheckedText('Stock'),
  subtitle: uncheckedText('Stock'),
  icon: 'boxes',
  compatibilityYAV: { moduleName: 'zolvec-stock', downToVersion: '7.1.0' },
  menus: {
    stock_menu_product: { title: 'Stock_Product', icon: 'cart-fill', screen: 'ProductListScreen' },
    stock_menu_stock_correction: {
      title: 'Stock_StockCorrection',
      icon: 'box2-fill',
      screen: 'StockCorrectionListScreen',
    },
    stock_menu_internal_move: {
      title: 'Stock_InternalMove',
      icon: 'dolly',
      screen: 'InternalMoveListScreen',
    },
    stock_menu_customer_delivery: {
      title: 'Stock_CustomerDelivery',
      icon: 'truck',
      screen: 'CustomerDeliveryListScreen',
    },
    stock_menu_supplier_arrival: {
      title: 'Stock_SupplierArrival',
      icon: 'truck-loading',
      screen: 'SupplierArrivalListScreen',
    },
    stock_menu_inventory: {
      title: 'Stock_Inventory',
      icon: 'house-check',
      screen: 'InventoryListScreen',
    },
  },
  screens: {
    ...CustomerDeliveryScreens,
    ...InternalMoveScreens,
    ...InventoryScreens,
    ...ProductScreens,
    ...StockCorrectionScreens,
    ...SupplierArrivalScreens,
    // In place of the core's own.
    UserScreen: {
      title: 'User_UserProfile',
      component: lazyScreen(() => import('./user/UserScreen'), 'UserScreen'),
      actionID: 'auth_user_profile',
    },
  },
  translations: { en: () => en, fr: () => fr },
  reducers: stockReducers,
  models: {
    objectFields: { ...stock_modelAPI },
    sortFields: { ...stock_sortFields },
    searchFields: { ...stock_searchFields },
    typeObjects: stock_typeObjects,
    headerRegisters: useStockHeaders,
  },
  requiredConfig: ['AppStock', 'AppSupplychain'],
};
