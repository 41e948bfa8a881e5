/*
 * Describes internal moves to the common screens and buttons for moves: where the move and its
 * lines are held, which screens open and which scan keys are used. Components here pass this one
 * object on instead of repeating those settings.
 */
import { createLineTable } from '../moveLines/createLineTable';
import type { MoveKind } from '../moveLines/MoveKind';
import type { LineRoutes } from '../moveLines/useLineOpening';
import { InternalMoveLineRow } from './InternalMoveLineRow';
import { internalMoveLineReducer } from './internalMoveLineSlice';
import { internalMoveReducer } from './internalMoveSlice';

const { internalMoveLineList, internalMoveLine } = internalMoveLineReducer.places;

/**
 * Used twice, by the kind and by its table of lines, so both open a line in the same way. itemName
 * and lineName match the params internalMove and internalMoveLine of the selection screens.
 */
const routes: LineRoutes = {
  itemName: 'internalMove',
  lineName: 'internalMoveLine',
  lineDetailsScreen: 'InternalMoveLineDetailsScreen',
  selectProductScreen: 'InternalMoveSelectProductScreen',
  selectTrackingScreen: 'InternalMoveSelectTrackingScreen',
  verificationSetting: 'isVerifyInternalMoveLineEnabled',
  productScanKey: 'product_internal-move-select',
  trackingNumberScanKey: 'tracking-number_internal-move-new',
};

/**
 * The table of lines is given the origin as its location, not the destination.
 */
export const internalMoveKind: MoveKind = {
  ...routes,
  move: internalMoveReducer.places.internalMove,
  line: internalMoveLine,
  detailsScreen: 'InternalMoveDetailsGeneralScreen',
  lines: createLineTable({
    routes,
    place: internalMoveLineList,
    location: 'fromStockLocation',
    Card: InternalMoveLineRow,
    scanKey: 'trackingNumber-or-product_internal-move-line-list',
  }),
  linesTitle: 'Stock_InternalMoveLines',
  lineListScreen: 'InternalMoveLineListScreen',
  previewScanKey: 'trackingNumber-or-product_internal-move-details',
  isStockChecked: true,
};
