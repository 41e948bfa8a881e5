/*
 * Registers the screens for internal moves: the params that each takes, how its code is loaded,
 * and its title and options. The three parts are tied together by the screen names, so a new
 * screen needs its name in ScreenParams, a lazy component and an entry in InternalMoveScreens.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';

type OpenMove = { internalMove: StockMoveRecord };

/**
 * Merges into the ScreenParams of the core package, so that ScreenProps and navigation know these
 * names. The details take the id of a move, whereas the screens for its lines take the record
 * itself.
 */
declare module '@yav/core' {
  interface ScreenParams {
    InternalMoveListScreen: undefined;
    InternalMoveDetailsGeneralScreen: { internalMoveId: number };
    InternalMoveCreationScreen: undefined;
    InternalMoveLineDetailsScreen: OpenMove & { internalMoveLineId: number; productId?: number };
    InternalMoveLineListScreen: OpenMove;
    InternalMoveSelectProductScreen: OpenMove & { internalMoveLine: StockMoveLineRecord };
    InternalMoveSelectTrackingScreen: OpenMove & {
      internalMoveLine: StockMoveLineRecord;
      product: StockProductRecord;
    };
  }
}

/**
 * The import sits in a function, so the module isn't loaded until that is called. The second
 * argument is the name of the export and must change along with it.
 */
export const InternalMoveListScreen = lazyScreen(
  () => import('./InternalMoveListScreen'),
  'InternalMoveListScreen',
);
export const InternalMoveDetailsGeneralScreen = lazyScreen(
  () => import('./InternalMoveDetailsGeneralScreen'),
  'InternalMoveDetailsGeneralScreen',
);
export const InternalMoveCreationScreen = lazyScreen(
  () => import('./InternalMoveCreationScreen'),
  'InternalMoveCreationScreen',
);
export const InternalMoveLineDetailsScreen = lazyScreen(
  () => import('./InternalMoveLineDetailsScreen'),
  'InternalMoveLineDetailsScreen',
);
/**
 * This screen and the two selections below come from the same module and differ in the export that
 * is taken.
 */
export const InternalMoveLineListScreen = lazyScreen(
  () => import('./internalMoveLineScreens'),
  'InternalMoveLineListScreen',
);
export const InternalMoveSelectProductScreen = lazyScreen(
  () => import('./internalMoveLineScreens'),
  'InternalMoveSelectProductScreen',
);
export const InternalMoveSelectTrackingScreen = lazyScreen(
  () => import('./internalMoveLineScreens'),
  'InternalMoveSelectTrackingScreen',
);

const title = 'Stock_InternalMove';
/**
 * Spread into the entries below. The creation screen takes just the title and so keeps the default
 * options for its header.
 */
const common = { title, options: { shadedHeader: false } } as const;

/**
 * The screens marked as usable on a shortcut are the list and the creation, the two that open
 * without params; the others need a move or its id.
 */
export const InternalMoveScreens: ModuleScreens = {
  InternalMoveListScreen: {
    ...common,
    component: InternalMoveListScreen,
    actionID: 'stock_internalMove_list',
    isUsableOnShortcut: true,
  },
  InternalMoveDetailsGeneralScreen: {
    ...common,
    component: InternalMoveDetailsGeneralScreen,
    actionID: 'stock_internalMove_details',
  },
  InternalMoveCreationScreen: {
    title,
    component: InternalMoveCreationScreen,
    isUsableOnShortcut: true,
  },
  InternalMoveLineDetailsScreen: {
    ...common,
    component: InternalMoveLineDetailsScreen,
    actionID: 'stock_internalMove_lineDetails',
  },
  InternalMoveLineListScreen: { ...common, component: InternalMoveLineListScreen },
  InternalMoveSelectProductScreen: { ...common, component: InternalMoveSelectProductScreen },
  InternalMoveSelectTrackingScreen: { ...common, component: InternalMoveSelectTrackingScreen },
};
