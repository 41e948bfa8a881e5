export {
  ChildrenManufOrderListScreen,
  ConsumedProductDetailsScreen,
  ConsumedProductListScreen,
  ConsumedProductSelectProductScreen,
  ConsumedProductSelectTrackingScreen,
  ManufacturingOrderDetailsScreen,
  ManufacturingOrderListProductionOrderScreen,
  ManufacturingOrderListSaleOrderScreen,
  ManufacturingOrderListScreen,
  ManufacturingOrderOperationListScreen,
  OperationOrderDetailsScreen,
  OperationOrderListScreen,
  OperationOrderPlanningScreen,
  ProducedProductDetailsScreen,
  ProducedProductListScreen,
  ProducedProductSelectProductScreen,
  ProducedProductSelectTrackingScreen,
  ProductionFileScreen,
  ProductManufacturingIndicatorDetails,
  ProductStockDetailsScreen,
  WasteProductDetailsScreen,
  WasteProductListScreen,
  WasteProductSelectProductScreen,
} from './ManufacturingScreens';
export { ManufacturingModule } from './manufacturingModule';
export { OperationOrder } from './operations/OperationOrder';
export { OperationOrderCard } from './operations/OperationOrderCard';
export { OperationOrderDatesCard } from './operations/OperationOrderDatesCard';
export { OperationOrderDetailsCard } from './operations/OperationOrderDetailsCard';
export { OperationOrderHeader } from './operations/OperationOrderHeader';
export { OperationOrderLabelTextList } from './operations/OperationOrderLabelTextList';
export { OperationOrderStopwatch } from './operations/OperationOrderStopwatch';
export {
  fetchOperationOrder,
  fetchOperationOrderById,
  fetchOperationOrders,
  fetchPlannedOperationOrder,
  getPlannedOperationOrder,
  searchOperationOrderFilter,
  updateOperationOrder,
  updateOperationOrderStatus,
} from './operations/operationOrderSlice';
export { MachineSearchBar, WorkCenterSearchBar } from './operations/placePickers';
export {
  searchMachineFilter,
  searchMachines,
  searchWorkCenterFilter,
  searchWorkCenters,
} from './operations/placeSlices';
export { ManufacturingOrderButtons } from './orderDetails/ManufacturingOrderButtons';
export { ManufacturingOrderDatesCard } from './orderDetails/ManufacturingOrderDatesCard';
export { ManufacturingOrderHalfLabelCardList } from './orderDetails/ManufacturingOrderHalfLabelCardList';
export { ManufacturingOrderNotesCardList } from './orderDetails/ManufacturingOrderNotesCardList';
export { ManufacturingOrderProductionOrderSetView } from './orderDetails/ManufacturingOrderProductionOrderSetView';
export { ManufacturingOrderSaleOrderSetView } from './orderDetails/ManufacturingOrderSaleOrderSetView';
export { displayManufOrderSeq } from './orders/displayManufOrderSeq';
export { getDates } from './orders/getDates';
export { LinkedManufacturingOrderCard } from './orders/LinkedManufacturingOrderCard';
export { ManufacturingOrder } from './orders/ManufacturingOrder';
export { ManufacturingOrderCard } from './orders/ManufacturingOrderCard';
export { ManufacturingOrderHeader } from './orders/ManufacturingOrderHeader';
export {
  fetchChildrenManufacturingOrders,
  fetchChildrenOfManufacturingOrder,
  fetchLinkedManufOrders,
  fetchManufacturingOrder,
  fetchManufacturingOrderOfProductionOrder,
  fetchManufacturingOrders,
  fetchManufOrder,
  searchManufacturingOrderFilter,
  updateManufacturingOrderStatus,
  updateStatusOfManufOrder,
} from './orders/manufacturingOrderSlice';
export { splitSaleOrderRef } from './orders/splitSaleOrderRef';
export { ProductionFileLargeCard } from './productionFiles/ProductionFileLargeCard';
export { ProductionFileSmallCard } from './productionFiles/ProductionFileSmallCard';
export { fetchProductionFile, searchProductionFile } from './productionFiles/productionFileSlice';
export { ManufacturingQtyIndicatorActionCard } from './productStock/ManufacturingQtyIndicatorActionCard';
export { ManufacturingQtyIndicatorCard } from './productStock/ManufacturingQtyIndicatorCard';
export { ProductIndicator } from './productStock/ProductIndicator';
export {
  fetchManufacturingQtyIndicator,
  fetchManufacturingQtyIndicatorApi,
} from './productStock/productIndicatorSlice';
export { ConsumedProductCard } from './products/ConsumedProductCard';
export { ConsumedProductGlobalCard } from './products/ConsumedProductGlobalCard';
export { ConsumedProductTrackingNumberSelect } from './products/ConsumedProductTrackingNumberSelect';
export { ProdProductFixedItems } from './products/ProdProductFixedItems';
export { ProducedProductCard } from './products/ProducedProductCard';
export {
  createProdProduct,
  fetchManufacturingOrderConsumedProducts,
  fetchManufacturingOrderProducedProducts,
  fetchStockMoveStatus,
  updateProdProduct,
} from './products/prodProductApi';
export {
  addProdProductToManufOrder,
  addTrackingNumberToConsumedProduct,
  fetchConsumedProducts,
  fetchConsumedProductWithId,
  fetchProdProductWithId,
  fetchProducedProducts,
  fetchProducedProductWithId,
  searchProdProductWithId,
  updateProdProductOfManufOrder,
} from './products/prodProductSlice';
export { WasteProductCard } from './waste/WasteProductCard';
export {
  addWasteProductToManufOrder,
  createManufacturingOrderWasteProduct,
  declareManufacturingOrderWasteProduct,
  declareWasteProductsOfManufOrder,
  fetchManufacturingOrderWasteProducts,
  fetchWasteProducts,
  updateManufacturingOrderWasteProduct,
  updateWasteProductOfManufOrder,
} from './waste/wasteProductSlice';
