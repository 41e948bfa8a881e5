/*
 * Describes the stock models to the server: which fields point to other records, which fields name
 * a record, the labels behind numeric selections, and the number of decimals of quantities. Field
 * groups that several models share are defined once at the top and spread into each model. Besides
 * this data, two functions take part: one gives users a workshop location, the other reacts when a
 * move line is saved.
 */
import { inverse, many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';
import { locations } from './warehouse.ts';

/**
 * The fields that say what is held, moved or counted; stock location lines, stock move lines and
 * inventory lines share them.
 */
const item = {
  product: one(models.Product),
  trackingNumber: one(models.TrackingNumber),
  unit: one(models.Unit),
};

/**
 * Shared by a move and its lines, so a line carries its own source and destination and can be read
 * without its move.
 */
const fromTo = {
  fromStockLocation: one(models.StockLocation),
  toStockLocation: one(models.StockLocation),
};

/**
 * The common part of sale and purchase orders; the client or supplier and the list of lines differ
 * and are added per model.
 */
const ordered = { company: one(models.Company), stockLocation: one(models.StockLocation) };
/**
 * Leaner than the item group above: order lines have no tracking number.
 */
const orderedItem = { product: one(models.Product), unit: one(models.Unit) };

/**
 * Gives each named field two decimals: quantities('qty', 'realQty') returns { qty: 2, realQty: 2
 * }.
 */
const quantities = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, 2]));

/**
 * Keyed by model name. An inverse relation names the field on the other model that points back, so
 * stockMoveLineList holds no data of its own and follows from the stockMove of the lines; renaming
 * such a field means changing both places. The selection numbers are used as bare constants
 * elsewhere, for example 2 for both a planned status and an outgoing type, so they must stay in
 * step with that code.
 */
export const definitions: Record<string, Model> = {
  [models.User]: {
    relations: { workshopStockLocation: one(models.StockLocation) },
    // The guest account has no workshop location; all other users get the main warehouse.
    extend: ({ id }) => ({
      workshopStockLocation: id === people.guest ? null : locations.warehouse,
    }),
  },
  [models.Product]: {
    relations: { trackingNumberConfiguration: one(models.TrackingNumberConfiguration) },
  },
  [models.StockLocation]: {
    relations: {
      company: one(models.Company),
      parentStockLocation: one(models.StockLocation),
      stockLocationLineList: inverse(models.StockLocationLine, 'stockLocation'),
      detailsStockLocationLineList: inverse(models.StockLocationLine, 'detailsStockLocation'),
    },
    selections: {
      typeSelect: [
        [1, 'Internal'],
        [2, 'External'],
        [3, 'Virtual'],
      ],
    },
  },
  [models.StockLocationLine]: {
    relations: {
      ...item,
      stockLocation: one(models.StockLocation),
      detailsStockLocation: one(models.StockLocation),
    },
    decimals: quantities('currentQty', 'futureQty', 'reservedQty'),
  },
  [models.TrackingNumber]: {
    relations: { product: one(models.Product) },
    names: ['trackingNumberSeq'],
    decimals: quantities('counter'),
  },
  [models.StockMove]: {
    relations: {
      ...fromTo,
      fromAddress: one(models.Address),
      toAddress: one(models.Address),
      company: one(models.Company),
      partner: one(models.Partner),
      saleOrderSet: many(models.SaleOrder),
      stockMoveLineList: inverse(models.StockMoveLine, 'stockMove'),
    },
    names: ['stockMoveSeq'],
    selections: {
      statusSelect: [
        [1, 'Draft'],
        [2, 'Planned'],
        [3, 'Realized'],
        [4, 'Canceled'],
      ],
      typeSelect: [
        [1, 'Internal move'],
        [2, 'Outgoing move'],
        [3, 'Incoming move'],
      ],
      availableStatusSelect: [
        [1, 'Available'],
        [2, 'Partially available'],
        [3, 'Unavailable'],
      ],
    },
    printing: ['Delivery note', 'Packing list'],
  },
  [models.StockMoveLine]: {
    relations: {
      ...item,
      ...fromTo,
      stockMove: one(models.StockMove),
      saleOrderLine: one(models.SaleOrderLine),
    },
    names: ['productName'],
    decimals: quantities('qty', 'realQty', 'reservedQty', 'qtyInvoiced'),
    onSave: ({ database, settings }, { stockMove }) => {
      // An update without fields changes no value of the move but still counts as a write to it.
      // This happens only when the setting asks for it, so saving a line otherwise leaves its move
      // untouched.
      if (settings.lineWritesRaiseMove) database.update(models.StockMove, stockMove, {});
    },
  },
  [models.Inventory]: {
    relations: {
      product: one(models.Product),
      stockLocation: one(models.StockLocation),
      company: one(models.Company),
      productCategory: one(models.ProductCategory),
      productFamily: one(models.ProductFamily),
      validatedBy: one(models.User),
      completedBy: one(models.User),
      inventoryLineList: inverse(models.InventoryLine, 'inventory'),
    },
    names: ['inventorySeq'],
    selections: {
      statusSelect: [
        [1, 'Draft'],
        [2, 'Planned'],
        [3, 'In progress'],
        [4, 'Completed'],
        [5, 'Validated'],
        [6, 'Canceled'],
      ],
    },
  },
  [models.InventoryLine]: {
    relations: { ...item, inventory: one(models.Inventory) },
    decimals: quantities('currentQty', 'realQty'),
  },
  [models.StockCorrection]: {
    relations: {
      product: one(models.Product),
      trackingNumber: one(models.TrackingNumber),
      stockLocation: one(models.StockLocation),
      stockCorrectionReason: one(models.StockCorrectionReason),
    },
    decimals: quantities('baseQty', 'realQty'),
    selections: {
      statusSelect: [
        [1, 'Draft'],
        [2, 'Validated'],
      ],
    },
  },
  [models.SaleOrder]: {
    relations: {
      ...ordered,
      clientPartner: one(models.Partner),
      saleOrderLineList: inverse(models.SaleOrderLine, 'saleOrder'),
    },
    names: ['saleOrderSeq'],
  },
  [models.SaleOrderLine]: {
    relations: { ...orderedItem, saleOrder: one(models.SaleOrder) },
    decimals: quantities('qty', 'deliveredQty', 'reservedQty'),
  },
  [models.PurchaseOrder]: {
    relations: {
      ...ordered,
      supplierPartner: one(models.Partner),
      purchaseOrderLineList: inverse(models.PurchaseOrderLine, 'purchaseOrder'),
    },
    names: ['purchaseOrderSeq'],
  },
  [models.PurchaseOrderLine]: {
    relations: { ...orderedItem, purchaseOrder: one(models.PurchaseOrder) },
    decimals: quantities('qty', 'receivedQty'),
  },
  [models.SupplierCatalog]: {
    relations: { supplierPartner: one(models.Partner), product: one(models.Product) },
  },
};
