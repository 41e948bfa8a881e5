/*
 * Collects the model names that the stock code uses, from the base module and from the stock,
 * purchase and sale packages.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as baseModels } from '../base/models.ts';

/**
 * Sale and purchase names are built here rather than imported from those modules.
 */
export const models = {
  ...baseModels,
  ...modelNames(
    'apps.stock',
    'Inventory',
    'InventoryLine',
    'StockCorrection',
    'StockCorrectionReason',
    'StockLocation',
    'StockLocationLine',
    'StockMove',
    'StockMoveLine',
    'TrackingNumber',
    'TrackingNumberConfiguration',
  ),
  // The orders that stock moves serve.
  ...modelNames('apps.purchase', 'PurchaseOrder', 'PurchaseOrderLine', 'SupplierCatalog'),
  ...modelNames('apps.sale', 'SaleOrder', 'SaleOrderLine'),
};
