import { createLineScreens } from '../moveLines/createLineScreens';
import { internalMoveKind } from './internalMoveKind';

export const {
  list: InternalMoveLineListScreen,
  selectProduct: InternalMoveSelectProductScreen,
  selectTracking: InternalMoveSelectTrackingScreen,
} = createLineScreens(internalMoveKind);
