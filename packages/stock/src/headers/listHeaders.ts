/*
 * Registers the header action that opens a creation screen from four stock lists: delivery lines,
 * arrival lines, internal moves and stock corrections. The two line lists also work out whether
 * the action is hidden, from a server setting and the status of the move in the state, and hand
 * that move to the screen they open. The other two are registered without such a condition.
 */
import { type StoreState, useCreationHeader, useSelector, useTypes } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

/** A line can be added where the server allows it, until the move is realized. */
function useIsLineAdditionHidden(
  setting: string,
  selectMove: (state: StoreState) => StockMoveRecord | null | undefined,
) {
  const { StockMove } = useTypes();
  // Only a strict true counts, so missing mobile settings or an absent key keep the action hidden.
  const isEnabled = useSelector(({ appConfig }) => appConfig.mobileSettings?.[setting] === true);
  const status = useSelector((state) => selectMove(state)?.statusSelect);
  // An unknown status doesn't hide the action by itself; the setting alone decides then. With the
  // setting on, status 2 leaves it visible and status 3 hides it, as the tests check.
  return !isEnabled || (status != null && status >= StockMove?.statusSelect.Realized);
}

/**
 * Shared by the hiding rule and the screen parameters, so both look at the same move.
 */
const selectCustomerDelivery = (state: StoreState) => state.customerDelivery.customerDelivery;
const selectSupplierArrival = (state: StoreState) => state.supplierArrival.supplierArrival;

export function useCustomerDeliveryLineListActions() {
  useCreationHeader('stock_customerDelivery_lineList', {
    key: 'newCustomerDeliveryLine',
    title: 'Stock_AddLine',
    model: MODEL.StockMoveLine,
    isHidden: useIsLineAdditionHidden(
      'isCustomerDeliveryLineAdditionEnabled',
      selectCustomerDelivery,
    ),
    screen: 'CustomerDeliveryLineCreationScreen',
    // The creation screen receives the whole delivery record held in the state, not just its id.
    getParams: (state) => ({ customerDelivery: selectCustomerDelivery(state) }),
  });
}

export function useSupplierArrivalLineListActions() {
  useCreationHeader('stock_supplierArrival_lineList', {
    key: 'newSupplierArrivalLine',
    title: 'Stock_AddLine',
    model: MODEL.StockMoveLine,
    isHidden: useIsLineAdditionHidden(
      'isSupplierArrivalLineAdditionEnabled',
      selectSupplierArrival,
    ),
    screen: 'SupplierArrivalLineCreationScreen',
    getParams: (state) => ({ supplierArrival: selectSupplierArrival(state) }),
  });
}

export function useInternalMoveListActions() {
  useCreationHeader('stock_internalMove_list', {
    key: 'newInternalMove',
    title: 'Stock_NewInternalMove',
    model: MODEL.StockMove,
    screen: 'InternalMoveCreationScreen',
  });
}

export function useStockCorrectionListActions() {
  useCreationHeader('stock_stockCorrection_list', {
    key: 'newStockCorrection',
    title: 'Stock_NewStockCorrection',
    model: MODEL.StockCorrection,
    screen: 'StockCorrectionCreationScreen',
    getParams: () => ({}),
  });
}
