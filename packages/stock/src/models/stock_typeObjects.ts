import { declareSelection, type SelectionsOf, type TypeObject, uncheckedText } from '@yav/core';
import { MODEL } from './MODEL';

const StockMoveStatus = declareSelection(
  ['Draft', 1, 'Stock_Status_Draft', 'secondaryColor'],
  ['Planned', 2, 'Stock_Status_Planned', 'plannedColor'],
  ['Realized', 3, 'Stock_Status_Realized', 'successColor'],
  ['Canceled', 4, 'Stock_Status_Canceled', 'errorColor'],
);

const StockMoveType = declareSelection(
  ['internal', 1, 'Stock_InternalMove'],
  ['outgoing', 2, 'Stock_OutgoingMove'],
  ['incoming', 3, 'Stock_IncomingMove'],
);

const StockMoveAvailability = declareSelection(
  ['Available', 1, 'Stock_Available', 'successColor'],
  ['Partially_available', 2, 'Stock_Partially', 'cautionColor'],
  ['Unavailable', 3, 'Stock_Unavailable', 'errorColor'],
);

const StockMoveConformity = declareSelection(
  ['Unknown', 0, uncheckedText('')],
  // The picker of conformities shows a blank for "not judged yet".
  ['None', 1, uncheckedText(' ')],
  ['Compliant', 2, 'Stock_Compliant'],
  ['Non_Compliant', 3, 'Stock_NonCompliant'],
);

const StockMoveLineAvailability = declareSelection(
  ['Available', 1],
  ['AvailableForProduct', 2],
  ['Missing', 3],
);

const StockLocationType = declareSelection(['internal', 1], ['external', 2], ['virtual', 3]);

const InventoryStatus = declareSelection(
  ['Draft', 1, 'Stock_Status_Draft', 'secondaryColor'],
  ['Planned', 2, 'Stock_Status_Planned', 'plannedColor'],
  ['InProgress', 3, 'Stock_Status_InProgress', 'progressColor'],
  ['Completed', 4, 'Stock_Status_Completed', 'priorityColor'],
  ['Validated', 5, 'Stock_Status_Validated', 'successColor'],
  ['Canceled', 6, 'Stock_Status_Canceled', 'errorColor'],
);

const StockCorrectionStatus = declareSelection(
  ['Draft', 1, 'Stock_Status_Draft', 'secondaryColor'],
  ['Validated', 2, 'Stock_Status_Validated', 'successColor'],
);

const ProcurementMethod = declareSelection(
  ['Buy', 'buy', 'Stock_Procurement_Buy'],
  ['Produce', 'produce', 'Stock_Procurement_Produce'],
  ['BuyAndProduce', 'buyAndProduce', 'Stock_Procurement_BuyProduce'],
);

const PriceApplication = declareSelection(
  ['SalePrice', 0, 'Stock_Application_SalePrice'],
  ['CostPrice', 1, 'Stock_Application_CostPrice'],
  ['PurchasePrice', 2, 'Stock_Application_PurchasePrice'],
);

const SaleOrderStatus = declareSelection(
  ['DraftQuotation', 1],
  ['FinalizedQuotation', 2],
  ['OrderConfirmed', 3],
  ['OrderCompleted', 4],
  ['Canceled', 5],
);

const SaleOrderLineDelivery = declareSelection(
  ['NotDelivered', 1, 'Stock_Status_NotDelivered', 'errorColor'],
  ['PariallyDelivered', 2, 'Stock_Status_PariallyDelivered', 'cautionColor'],
  ['Delivered', 3, 'Stock_Status_Delivered', 'successColor'],
);

const PurchaseOrderStatus = declareSelection(
  ['Draft', 1],
  ['Requested', 2],
  ['Validated', 3],
  ['Finished', 4],
  ['Canceled', 5],
);

const PurchaseOrderLineReceipt = declareSelection(
  ['NotReceived', 1, 'Stock_Status_NotReceived', 'errorColor'],
  ['PariallyReceived', 2, 'Stock_Status_PariallyReceived', 'cautionColor'],
  ['Received', 3, 'Stock_Status_Received', 'successColor'],
);

export const stock_typeObjects = [
  {
    modelName: MODEL.StockMove,
    fields: {
      statusSelect: StockMoveStatus,
      typeSelect: StockMoveType,
      availableStatusSelect: StockMoveAvailability,
      conformitySelect: StockMoveConformity,
    },
  },
  {
    modelName: MODEL.StockMoveLine,
    fields: { availableStatus: StockMoveLineAvailability },
  },
  {
    modelName: MODEL.StockLocation,
    fields: { typeSelect: StockLocationType },
  },
  {
    modelName: MODEL.Inventory,
    fields: { statusSelect: InventoryStatus },
  },
  {
    modelName: MODEL.StockCorrection,
    fields: { statusSelect: StockCorrectionStatus },
  },
  {
    modelName: MODEL.Product,
    fields: { procurementMethodSelect: ProcurementMethod },
  },
  {
    modelName: MODEL.ProductVariantValue,
    fields: { applicationPriceSelect: PriceApplication },
  },
  {
    modelName: MODEL.SaleOrder,
    specificKey: 'Stock_SaleOrder',
    fields: { statusSelect: SaleOrderStatus },
  },
  {
    modelName: MODEL.SaleOrderLine,
    specificKey: 'Stock_SaleOrderLine',
    fields: { deliveryState: SaleOrderLineDelivery },
  },
  {
    modelName: MODEL.PurchaseOrder,
    specificKey: 'Stock_PurchaseOrder',
    fields: { statusSelect: PurchaseOrderStatus },
  },
  {
    modelName: MODEL.PurchaseOrderLine,
    specificKey: 'Stock_PurchaseOrderLine',
    fields: { receiptState: PurchaseOrderLineReceipt },
  },
] as const satisfies readonly TypeObject[];

declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof stock_typeObjects> {}
}
