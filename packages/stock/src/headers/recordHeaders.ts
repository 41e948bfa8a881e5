/*
 * Tells the header of each details screen which record it is about, as a model name and an id.
 * Each exported hook pairs a fixed action key with a selector for the record in the state, and
 * passes both to one of two helpers. Screens about a move, an inventory or a correction use the
 * plain helper; those about a line or a product use the one that adds the product's name as a
 * title.
 */
import { type StoreState, useRecordHeader, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';

/**
 * The record may be absent or have no id yet; the helpers then register an undefined modelId.
 */
type SelectRecord = (state: StoreState) => { id?: number } | null | undefined;

/**
 * Read from the product slice, not from the line, so the title follows whichever product is held
 * there.
 */
const selectProductName = (state: StoreState) => state.product.productFromId?.name;

function useRecordActions(actionID: string, model: string, selectRecord: SelectRecord) {
  // Hooks are called here, so the exported hooks must themselves run during render, in a steady
  // order.
  const modelId = useSelector((state) => selectRecord(state)?.id);
  useRecordHeader(actionID, { model, modelId });
}

/** For screens about one product: the files of the record are listed under the product's name. */
function useProductActions(actionID: string, model: string, selectRecord: SelectRecord) {
  const modelId = useSelector((state) => selectRecord(state)?.id);
  const attachedFileScreenTitle = useSelector(selectProductName);
  useRecordHeader(actionID, { model, modelId, attachedFileScreenTitle });
}

export const useCustomerDeliveryDetailsActions = () =>
  useRecordActions(
    'stock_customerDelivery_details',
    MODEL.StockMove,
    (state) => state.customerDelivery.customerDelivery,
  );

/**
 * The id is that of the line while the title is that of the product, so files belong to the line
 * but are listed under the product's name.
 */
export const useCustomerDeliveryLineDetailsActions = () =>
  useProductActions(
    'stock_customerDelivery_lineDetails',
    MODEL.StockMoveLine,
    (state) => state.customerDeliveryLine.customerDeliveryLine,
  );

export const useInternalMoveDetailsActions = () =>
  useRecordActions(
    'stock_internalMove_details',
    MODEL.StockMove,
    (state) => state.internalMove.internalMove,
  );

export const useInternalMoveLineDetailsActions = () =>
  useProductActions(
    'stock_internalMove_lineDetails',
    MODEL.StockMoveLine,
    (state) => state.internalMoveLine.internalMoveLine,
  );

export const useInventoryPlannedDetailsActions = () =>
  useRecordActions(
    'stock_inventory_plannedDetails',
    MODEL.Inventory,
    (state) => state.inventory.inventory,
  );

/**
 * Reads the same inventory slot as the planned screen; only the action key differs.
 */
export const useInventoryStartedDetailsActions = () =>
  useRecordActions(
    'stock_inventory_startedDetails',
    MODEL.Inventory,
    (state) => state.inventory.inventory,
  );

export const useInventoryLineDetailsActions = () =>
  useProductActions(
    'stock_inventory_lineDetails',
    MODEL.InventoryLine,
    (state) => state.inventoryLine.inventoryLine,
  );

/**
 * Here the id and the title come from the same record: product 5 named Bolt gives modelId 5 and
 * the title Bolt.
 */
export const useProductDetailsActions = () =>
  useProductActions('stock_product_details', MODEL.Product, (state) => state.product.productFromId);

export const useProductStockDetailsActions = () =>
  useProductActions(
    'stock_product_stockDetails',
    MODEL.Product,
    (state) => state.product.productFromId,
  );

export const useStockCorrectionDetailsActions = () =>
  useRecordActions(
    'stock_stockCorrection_details',
    MODEL.StockCorrection,
    (state) => state.stockCorrection.stockCorrection,
  );

export const useSupplierArrivalDetailsActions = () =>
  useRecordActions(
    'stock_supplierArrival_details',
    MODEL.StockMove,
    (state) => state.supplierArrival.supplierArrival,
  );

export const useSupplierArrivalLineDetailsActions = () =>
  useProductActions(
    'stock_supplierArrival_lineDetails',
    MODEL.StockMoveLine,
    (state) => state.supplierArrivalLine.supplierArrivalLine,
  );
