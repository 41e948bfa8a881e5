/*
 * Gathers the reducers of the manufacturing slices under their state keys and derives the type of
 * that part of the store from the same object.
 */
import type { StatesOf } from '@yav/core';
import { operationOrderReducer } from './operations/operationOrderSlice';
import { machineReducer, workCenterReducer } from './operations/placeSlices';
import { manufacturingOrderReducer } from './orders/manufacturingOrderSlice';
import { productionFileReducer } from './productionFiles/productionFileSlice';
import { productIndicatorsReducer } from './productStock/productIndicatorSlice';
import { prodProductReducer } from './products/prodProductSlice';
import { wasteProductReducer } from './waste/wasteProductSlice';

/**
 * The keys are the names selectors read, as in state.operationOrder, so renaming one breaks its
 * readers.
 */
export const manufacturingReducers = {
  machines: machineReducer,
  manufacturingOrder: manufacturingOrderReducer,
  manufacturing_productIndicators: productIndicatorsReducer,
  operationOrder: operationOrderReducer,
  prodProducts: prodProductReducer,
  productionFile: productionFileReducer,
  wasteProducts: wasteProductReducer,
  workCenters: workCenterReducer,
};

/**
 * Taking the type from the object keeps both in step: a reducer added above is typed in StoreState
 * without further work.
 */
declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof manufacturingReducers> {}
}
