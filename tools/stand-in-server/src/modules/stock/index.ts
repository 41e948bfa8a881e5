/*
 * Assembles the stock module from its parts and states the settings it runs with. It holds no
 * logic beyond one action that answers with a reload.
 */
import type { ServerModule } from '../../suite/ServerModule.ts';
import { dashboards } from './dashboards.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';
import { inventoryServices } from './inventories.ts';
import { bulkMoves, stockMoves } from './moves.ts';
import { recordTools } from './recordTools.ts';
import { roles } from './roles.ts';
import { stockCorrectionServices } from './stockCorrections.ts';
import { stockMoveServices } from './stockMoves.ts';
import { stockProductServices } from './stockProducts.ts';
import { warehouse } from './warehouse.ts';

/**
 * The record sets are spread into one object keyed by model, so if two of them held the same
 * model, the later list would replace the earlier one instead of joining it. The bulk entry passes
 * the function itself; the extra deliveries are built only when it is called with a count. The
 * verification flags differ by kind of move: on for deliveries and arrivals, off for internal
 * moves and inventories.
 */
export const stock: ServerModule = {
  app: 'app-stock',
  installs: ['stock', 'purchase'],
  models: definitions,
  records: { ...warehouse, ...stockMoves, ...recordTools },
  bulk: bulkMoves,
  configurations: {
    AppStock: { isManageStockLocationOnStockMoveLine: true },
    AppSupplychain: { manageStockReservation: true },
  },
  mobileSettings: {
    isOneLineShortcut: true,
    isTrackerMessageEnabled: true,
    isCustomerDeliveryLineAdditionEnabled: true,
    isSupplierArrivalLineAdditionEnabled: true,
    isVerifyCustomerDeliveryLineEnabled: true,
    isVerifySupplierArrivalLineEnabled: true,
    isVerifyInternalMoveLineEnabled: false,
    isVerifyInventoryLineEnabled: false,
    isInventoryValidationEnabled: true,
    isStockCorrectionValidationEnabled: true,
    isStockLocationManagementEnabled: true,
  },
  shortcuts: [
    { mobileScreenName: 'CustomerDeliveryListScreen', iconName: 'truck', name: 'Deliveries' },
    { mobileScreenName: 'ProductListScreen', iconName: 'cart-fill', name: 'Products' },
  ],
  dashboards,
  roles,
  french,
  services: [
    ...stockMoveServices,
    ...stockProductServices,
    ...inventoryServices,
    ...stockCorrectionServices,
  ],
  actions: { 'action-order-pickup': () => ({ reload: true }) },
};
