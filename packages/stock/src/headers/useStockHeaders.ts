/*
 * Gathers the header registrations of the stock screens in one hook, so that a single call sets up
 * both the details screens and the lists. It returns nothing; the result is what the called hooks
 * register under their own action keys.
 */
import {
  useCustomerDeliveryLineListActions,
  useInternalMoveListActions,
  useStockCorrectionListActions,
  useSupplierArrivalLineListActions,
} from './listHeaders';
import {
  useCustomerDeliveryDetailsActions,
  useCustomerDeliveryLineDetailsActions,
  useInternalMoveDetailsActions,
  useInternalMoveLineDetailsActions,
  useInventoryLineDetailsActions,
  useInventoryPlannedDetailsActions,
  useInventoryStartedDetailsActions,
  useProductDetailsActions,
  useProductStockDetailsActions,
  useStockCorrectionDetailsActions,
  useSupplierArrivalDetailsActions,
  useSupplierArrivalLineDetailsActions,
} from './recordHeaders';

/**
 * Must be called while a component renders, below the store provider. The calls stay unconditional
 * because React matches hooks by their order; a new screen's hook belongs here too.
 */
export function useStockHeaders() {
  useCustomerDeliveryDetailsActions();
  useCustomerDeliveryLineDetailsActions();
  useCustomerDeliveryLineListActions();
  useInternalMoveDetailsActions();
  useInternalMoveLineDetailsActions();
  useInternalMoveListActions();
  useInventoryPlannedDetailsActions();
  useInventoryStartedDetailsActions();
  useInventoryLineDetailsActions();
  useProductDetailsActions();
  useProductStockDetailsActions();
  useStockCorrectionListActions();
  useStockCorrectionDetailsActions();
  useSupplierArrivalDetailsActions();
  useSupplierArrivalLineDetailsActions();
  useSupplierArrivalLineListActions();
}
