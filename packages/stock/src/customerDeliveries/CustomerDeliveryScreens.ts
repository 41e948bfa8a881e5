import { lazyScreen, type ModuleScreen } from '@yav/core';

export const CustomerDeliveryListScreen = lazyScreen(
  () => import('./CustomerDeliveryListScreen'),
  'CustomerDeliveryListScreen',
);
export const CustomerDeliveryDetailScreen = lazyScreen(
  () => import('./CustomerDeliveryDetailScreen'),
  'CustomerDeliveryDetailScreen',
);
export const CustomerDeliveryLineDetailScreen = lazyScreen(
  () => import('./CustomerDeliveryLineDetailScreen'),
  'CustomerDeliveryLineDetailScreen',
);
export const CustomerDeliveryLineCreationScreen = lazyScreen(
  () => import('./CustomerDeliveryLineCreationScreen'),
  'CustomerDeliveryLineCreationScreen',
);
export const CustomerDeliveryLineListScreen = lazyScreen(
  () => import('./CustomerDeliveryLineListScreen'),
  'CustomerDeliveryLineListScreen',
);
export const CustomerDeliverySelectProductScreen = lazyScreen(
  () => import('./CustomerDeliverySelectProductScreen'),
  'CustomerDeliverySelectProductScreen',
);
export const CustomerDeliverySelectTrackingScreen = lazyScreen(
  () => import('./CustomerDeliverySelectTrackingScreen'),
  'CustomerDeliverySelectTrackingScreen',
);

const common = { title: 'Stock_CustomerDelivery', options: { shadedHeader: false } };

export const CustomerDeliveryScreens: Record<string, ModuleScreen> = {
  CustomerDeliveryListScreen: {
    ...common,
    component: CustomerDeliveryListScreen,
    isUsableOnShortcut: true,
  },
  CustomerDeliveryDetailScreen: {
    ...common,
    component: CustomerDeliveryDetailScreen,
    actionID: 'stock_customerDelivery_details',
  },
  CustomerDeliveryLineDetailScreen: {
    ...common,
    component: CustomerDeliveryLineDetailScreen,
    actionID: 'stock_customerDelivery_lineDetails',
  },
  CustomerDeliveryLineCreationScreen: {
    ...common,
    component: CustomerDeliveryLineCreationScreen,
  },
  CustomerDeliveryLineListScreen: {
    ...common,
    component: CustomerDeliveryLineListScreen,
    actionID: 'stock_customerDelivery_lineList',
  },
  CustomerDeliverySelectProductScreen: {
    ...common,
    component: CustomerDeliverySelectProductScreen,
  },
  CustomerDeliverySelectTrackingScreen: {
    ...common,
    component: CustomerDeliverySelectTrackingScreen,
  },
};
