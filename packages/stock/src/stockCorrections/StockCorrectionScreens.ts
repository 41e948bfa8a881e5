import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

declare module '@yav/core' {
  interface ScreenParams {
    StockCorrectionListScreen: undefined;
    StockCorrectionDetailsScreen: { stockCorrectionId: number };
    StockCorrectionCreationScreen: {
      stockLocation?: StockLocationRecord | null;
      product?: StockProductRecord | null;
      trackingNumber?: TrackingNumberRecord | null;
    };
  }
}

export const StockCorrectionListScreen = lazyScreen(
  () => import('./StockCorrectionListScreen'),
  'StockCorrectionListScreen',
);
export const StockCorrectionDetailsScreen = lazyScreen(
  () => import('./StockCorrectionDetailsScreen'),
  'StockCorrectionDetailsScreen',
);
export const StockCorrectionCreationScreen = lazyScreen(
  () => import('./StockCorrectionCreationScreen'),
  'StockCorrectionCreationScreen',
);

const title = 'Stock_StockCorrection';
const options = { shadedHeader: false };

export const StockCorrectionScreens: ModuleScreens = {
  StockCorrectionListScreen: {
    title,
    component: StockCorrectionListScreen,
    actionID: 'stock_stockCorrection_list',
    options,
    isUsableOnShortcut: true,
  },
  StockCorrectionDetailsScreen: {
    title,
    component: StockCorrectionDetailsScreen,
    actionID: 'stock_stockCorrection_details',
    options,
  },
  StockCorrectionCreationScreen: {
    title,
    component: StockCorrectionCreationScreen,
    isUsableOnShortcut: true,
  },
};
