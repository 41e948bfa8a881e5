export { DescriptionCard } from './cards/DescriptionCard';
export { LocationsMoveCard } from './cards/LocationsMoveCard';
export { SmallPropertyCard } from './cards/SmallPropertyCard';
export { CustomerDeliveryCard } from './customerDeliveries/CustomerDeliveryCard';
export { CustomerDeliveryHeader } from './customerDeliveries/CustomerDeliveryHeader';
export { CustomerDeliveryLineButtons } from './customerDeliveries/CustomerDeliveryLineButtons';
export { CustomerDeliveryLineCard } from './customerDeliveries/CustomerDeliveryLineCard';
export { CustomerDeliveryLineCreationButton } from './customerDeliveries/CustomerDeliveryLineCreationButton';
export { CustomerDeliveryLineQuantityCard } from './customerDeliveries/CustomerDeliveryLineQuantityCard';
export { CustomerDeliveryLineTrackingNumberSelect } from './customerDeliveries/CustomerDeliveryLineTrackingNumberSelect';
export { CustomerDeliveryMovementIndicationCard } from './customerDeliveries/CustomerDeliveryMovementIndicationCard';
export { CustomerDeliveryRealizeButton } from './customerDeliveries/CustomerDeliveryRealizeButton';
export {
  CustomerDeliveryDetailScreen,
  CustomerDeliveryLineCreationScreen,
  CustomerDeliveryLineDetailScreen,
  CustomerDeliveryLineListScreen,
  CustomerDeliveryListScreen,
  CustomerDeliverySelectProductScreen,
  CustomerDeliverySelectTrackingScreen,
} from './customerDeliveries/CustomerDeliveryScreens';
export { CustomerDeliverySearchLineContainer } from './customerDeliveries/CustomerDeliverySearchLineContainer';
export {
  addCustomerDeliveryLine,
  realizeCustomerDeliveryApi,
  updateCustomerDeliveryLineApi,
} from './customerDeliveries/customerDeliveryApi';
export {
  addTrackingNumberToCustomerDeliveryLine,
  fetchCustomerDeliveryLine,
  fetchCustomerDeliveryLineApi,
  fetchCustomerDeliveryLines,
  searchCustomerDeliveryLines,
  updateCustomerDeliveryLine,
} from './customerDeliveries/customerDeliveryLineSlice';
export {
  addNewCustomerDeliveryLine,
  fetchCustomerDelivery,
  fetchCustomerDeliveryApi,
  realizeCustomerDelivery,
  searchDeliveries,
  searchDeliveryFilter,
} from './customerDeliveries/customerDeliverySlice';
export { InternalMoveCard } from './internalMoves/InternalMoveCard';
export { InternalMoveCreation } from './internalMoves/InternalMoveCreation';
export { InternalMoveCreationButtons } from './internalMoves/InternalMoveCreationButtons';
export { InternalMoveCreationQuantityCard } from './internalMoves/InternalMoveCreationQuantityCard';
export { InternalMoveLineButtons } from './internalMoves/InternalMoveLineButtons';
export { InternalMoveLineCard } from './internalMoves/InternalMoveLineCard';
export { InternalMoveLineNotes } from './internalMoves/InternalMoveLineNotes';
export { InternalMoveLinePicker } from './internalMoves/InternalMoveLinePicker';
export { InternalMoveLineQuantityCard } from './internalMoves/InternalMoveLineQuantityCard';
export { InternalMoveLineTrackingNumberSelect } from './internalMoves/InternalMoveLineTrackingNumberSelect';
export { InternalMoveMovementIndicationCard } from './internalMoves/InternalMoveMovementIndicationCard';
export { InternalMoveRealizeButton } from './internalMoves/InternalMoveRealizeButton';
export {
  InternalMoveCreationScreen,
  InternalMoveDetailsGeneralScreen,
  InternalMoveLineDetailsScreen,
  InternalMoveLineListScreen,
  InternalMoveListScreen,
  InternalMoveSelectProductScreen,
  InternalMoveSelectTrackingScreen,
} from './internalMoves/InternalMoveScreens';
export { InternalMoveSearchLineContainer } from './internalMoves/InternalMoveSearchLineContainer';
export {
  createInternalStockMove,
  modifyInternalMoveNotes,
  realizeInternalMoveApi,
  updateInternalMoveLineApi,
} from './internalMoves/internalMoveApi';
export {
  addTrackingNumberToInternalMoveLine,
  fetchInternalMoveLine,
  fetchInternalMoveLineApi,
  fetchInternalMoveLines,
  searchInternalMoveLines,
  updateInternalMoveLine,
} from './internalMoves/internalMoveLineSlice';
export {
  createInternalMove,
  fetchInternalMove,
  fetchInternalMoveApi,
  realizeInternalMove,
  searchInternalMoveFilter,
  searchInternalMoves,
} from './internalMoves/internalMoveSlice';
export { displayInventorySeq } from './inventories/displayInventorySeq';
export { Inventory } from './inventories/Inventory';
export { InventoryButtons } from './inventories/InventoryButtons';
export { InventoryCard } from './inventories/InventoryCard';
export { InventoryDescription } from './inventories/InventoryDescription';
export { InventoryDetailsHeader } from './inventories/InventoryDetailsHeader';
export { InventoryHeader } from './inventories/InventoryHeader';
export { InventoryLineButtons } from './inventories/InventoryLineButtons';
export { InventoryLineCard } from './inventories/InventoryLineCard';
export { InventoryLineQuantityCard } from './inventories/InventoryLineQuantityCard';
export { InventoryLineTrackingNumberSelect } from './inventories/InventoryLineTrackingNumberSelect';
export { InventoryLocationsMoveCard } from './inventories/InventoryLocationsMoveCard';
export type { InventoryLineRecord, InventoryRecord } from './inventories/InventoryRecord';
export {
  InventoryLineDetailsScreen,
  InventoryLineListScreen,
  InventoryListScreen,
  InventoryPlannedDetailsScreen,
  InventorySelectProductScreen,
  InventorySelectTrackingScreen,
  InventoryStartedDetailsScreen,
} from './inventories/InventoryScreens';
export { InventorySearchLineContainer } from './inventories/InventorySearchLineContainer';
export {
  addTrackingNumber,
  createInventoryLine,
  modifyDescriptionInventory,
  updateInventoryLineDetails,
  updateInventoryStatus,
} from './inventories/inventoryApi';
export {
  addTrackingNumberToInventoryLine,
  createNewInventoryLine,
  fetchInventoryLine,
  fetchInventoryLineApi,
  fetchInventoryLines,
  searchInventoryLines,
  updateInventoryLine,
} from './inventories/inventoryLineSlice';
export {
  fetchInventory,
  fetchInventoryById,
  modifyDescription,
  searchInventories,
  searchInventoryFilter,
  updateInventory,
} from './inventories/inventorySlice';
export { checkQuantityApi } from './moveLines/checkQuantityApi';
export { displayLine } from './moveLines/displayLine';
export { displayStockMoveSeq } from './moveLines/displayStockMoveSeq';
export { getRacks } from './moveLines/rackSlice';
export { SearchLineContainer } from './moveLines/SearchLineContainer';
export { StockMove } from './moveLines/StockMove';
export { StockMoveHeader } from './moveLines/StockMoveHeader';
export { StockMoveLine } from './moveLines/StockMoveLine';
export type { StockMoveLineRecord } from './moveLines/StockMoveLineRecord';
export type { StockMoveRecord } from './moveLines/StockMoveRecord';
export { type ShowLineOptions, showLine } from './moveLines/showLine';
export {
  useCustomerLinesWithRacks,
  useInternalLinesWithRacks,
  useSupplierLinesWithRacks,
} from './moveLines/useLinesWithRacks';
export { useStockLinesCheckQty } from './moveLines/useStockLinesCheckQty';
export { displayPartner } from './partners/displayPartner';
export { PartnerSearchBar } from './partners/PartnerSearchBar';
export {
  filterClients,
  filterSuppliers,
  searchClientsFilter,
  searchSuppliersFilter,
} from './partners/partnerSlice';
export { AvailableStockIndicatorCard } from './productStock/AvailableStockIndicatorCard';
export { OrderQtyIndicatorCard } from './productStock/OrderQtyIndicatorCard';
export { ProductCardStockIndicatorList } from './productStock/ProductCardStockIndicatorList';
export { ProductSeeStockLocationDistribution } from './productStock/ProductSeeStockLocationDistribution';
export type { ProductStockIndicators } from './productStock/ProductStockIndicators';
export {
  fetchAvailableStockIndicator,
  fetchAvailableStockIndicatorApi,
  fetchProductIndicators,
  fetchPurchaseOrderQtyIndicator,
  fetchPurchaseOrderQtyIndicatorApi,
  fetchSaleOrderQtyIndicator,
  fetchSaleOrderQtyIndicatorApi,
  fetchStockQtyIndicator,
  fetchStockQtyIndicatorApi,
} from './productStock/productIndicatorsSlice';
export { StockIndicator } from './productStock/StockIndicator';
export type { StockIndicatorEntry } from './productStock/StockIndicatorEntry';
export { StockQtyIndicatorCard } from './productStock/StockQtyIndicatorCard';
export { LineProductCard } from './products/LineProductCard';
export { ProductCard } from './products/ProductCard';
export { ProductCardDetails } from './products/ProductCardDetails';
export { ProductCardInfo } from './products/ProductCardInfo';
export { ProductCharacteristics } from './products/ProductCharacteristics';
export { ProductPackingInformations } from './products/ProductPackingInformations';
export {
  ProductDetailsScreen,
  ProductImageScreen,
  ProductListScreen,
  ProductListVariantScreen,
  ProductStockDetailsScreen,
  ProductStockIndicatorDetails,
} from './products/ProductScreens';
export { ProductSearchBar } from './products/ProductSearchBar';
export { ProductStockHeader } from './products/ProductStockHeader';
export { ProductTrackingNumberSelect } from './products/ProductTrackingNumberSelect';
export { ProductUnitInformations } from './products/ProductUnitInformations';
export { ProductVariantButton } from './products/ProductVariantButton';
export { ProductVariantCard } from './products/ProductVariantCard';
export {
  fetchVariantAttributes,
  fetchVariants,
  getProductStockIndicators,
  searchProductWithId,
  updateLocker,
} from './products/productApi';
export {
  fetchProductWithId,
  searchProducts,
  searchProductsFilter,
  updateProductLocker,
} from './products/productSlice';
export { fetchProductVariants } from './products/productVariantSlice';
export type { StockProductRecord } from './products/StockProductRecord';
export {
  useVariantAttributeTexts,
  type VariantAttribute,
} from './products/useVariantAttributeTexts';
export { StockCorrectionButtons } from './stockCorrections/StockCorrectionButtons';
export { StockCorrectionCard } from './stockCorrections/StockCorrectionCard';
export { StockCorrectionHeader } from './stockCorrections/StockCorrectionHeader';
export { StockCorrectionHtmlInput } from './stockCorrections/StockCorrectionHtmlInput';
export { StockCorrectionProductCardInfo } from './stockCorrections/StockCorrectionProductCardInfo';
export { StockCorrectionQuantityCard } from './stockCorrections/StockCorrectionQuantityCard';
export { StockCorrectionReasonPicker } from './stockCorrections/StockCorrectionReasonPicker';
export type { StockCorrectionRecord } from './stockCorrections/StockCorrectionRecord';
export {
  StockCorrectionCreationScreen,
  StockCorrectionDetailsScreen,
  StockCorrectionListScreen,
} from './stockCorrections/StockCorrectionScreens';
export { StockCorrectionTrackingNumberSelect } from './stockCorrections/StockCorrectionTrackingNumberSelect';
export {
  createStockCorrection,
  updateStockCorrection,
  updateStockCorrectionTrackingNumber,
} from './stockCorrections/stockCorrectionApi';
export {
  fetchStockCorrectionReasons,
  searchStockCorrectionReason,
} from './stockCorrections/stockCorrectionReasonSlice';
export {
  addTrackingNumberStockCorrection,
  createCorrection,
  fetchStockCorrection,
  fetchStockCorrectionApi,
  searchStockCorrection,
  searchStockCorrections,
  updateCorrection,
} from './stockCorrections/stockCorrectionSlice';
export { AvailableProductsSearchBar } from './stockLocations/AvailableProductsSearchBar';
export type {
  StockLocationLineRecord,
  StockLocationRecord,
} from './stockLocations/StockLocationRecord';
export { StockLocationSearchBar } from './stockLocations/StockLocationSearchBar';
export { searchStockLocationsFilter } from './stockLocations/stockLocationApi';
export {
  searchAvailableProductsApi,
  searchStockLocationLine,
} from './stockLocations/stockLocationLineApi';
export {
  fetchStockLocationLine,
  searchAvailableProducts,
} from './stockLocations/stockLocationLineSlice';
export {
  filterSecondStockLocations,
  searchStockLocations,
} from './stockLocations/stockLocationSlice';
export { useOwnLocation } from './stockLocations/useOwnLocation';
export { StockModule } from './stockModule';
export { SupplierArrivalButtons } from './supplierArrivals/SupplierArrivalButtons';
export { SupplierArrivalCard } from './supplierArrivals/SupplierArrivalCard';
export { SupplierArrivalHeader } from './supplierArrivals/SupplierArrivalHeader';
export { SupplierArrivalLineActionCard } from './supplierArrivals/SupplierArrivalLineActionCard';
export { SupplierArrivalLineButtons } from './supplierArrivals/SupplierArrivalLineButtons';
export { SupplierArrivalLineCard } from './supplierArrivals/SupplierArrivalLineCard';
export { SupplierArrivalLineCreationButton } from './supplierArrivals/SupplierArrivalLineCreationButton';
export { SupplierArrivalLineQuantityCard } from './supplierArrivals/SupplierArrivalLineQuantityCard';
export { SupplierArrivalMovementIndicationCard } from './supplierArrivals/SupplierArrivalMovementIndicationCard';
export { SupplierArrivalOriginInput } from './supplierArrivals/SupplierArrivalOriginInput';
export { SupplierArrivalProductName } from './supplierArrivals/SupplierArrivalProductName';
export {
  SupplierArrivalAddTrackingScreen,
  SupplierArrivalDetailsScreen,
  SupplierArrivalLineCreationScreen,
  SupplierArrivalLineDetailScreen,
  SupplierArrivalLineListScreen,
  SupplierArrivalListScreen,
  SupplierArrivalSelectProductScreen,
  SupplierArrivalSelectTrackingScreen,
} from './supplierArrivals/SupplierArrivalScreens';
export { SupplierArrivalSearchLineContainer } from './supplierArrivals/SupplierArrivalSearchLineContainer';
export { SupplierArrivalTrackingNumberSelect } from './supplierArrivals/SupplierArrivalTrackingNumberSelect';
export { SupplierProductInfo } from './supplierArrivals/SupplierProductInfo';
export {
  addSupplierArrivalLine,
  realizeSupplierArrivalApi,
  splitSupplierArrivalLineApi,
  updateSupplierArrivalLineApi,
} from './supplierArrivals/supplierArrivalApi';
export {
  fetchSupplierArrivalLine,
  fetchSupplierArrivalLineApi,
  fetchSupplierArrivalLines,
  searchSupplierArrivalLines,
  splitSupplierArrivalLine,
  updateSupplierArrivalLine,
} from './supplierArrivals/supplierArrivalLineSlice';
export {
  addNewSupplierArrivalLine,
  fetchSupplierArrival,
  fetchSupplierArrivalApi,
  realizeSupplierArrival,
  searchSupplierArrivalFilter,
  searchSupplierArrivals,
} from './supplierArrivals/supplierArrivalSlice';
export {
  fetchProductForSupplier,
  searchSupplierProduct,
} from './supplierArrivals/supplierCatalogSlice';
export { displayItemTrackingNumber } from './trackingNumbers/displayItemTrackingNumber';
export { ProductTrackingNumberSearchBar } from './trackingNumbers/ProductTrackingNumberSearchBar';
export { searchProductTrackingNumber } from './trackingNumbers/productTrackingNumberSlice';
export type { TrackingNumberRecord } from './trackingNumbers/TrackingNumberRecord';
export { TrackingNumberSearchBar } from './trackingNumbers/TrackingNumberSearchBar';
export {
  createTrackingNumberApi,
  searchTrackingNumberFilterApi,
  updateStockMoveLineTrackingNumberApi,
  updateTrackingNumberApi,
} from './trackingNumbers/trackingNumberApi';
export {
  createTrackingNumberSeq,
  filterTrackingNumber,
  updateSupplierTrackingNumber,
  updateTrackingNumber,
} from './trackingNumbers/trackingNumberSlice';
export { fetchUnit, searchUnit } from './units/unitSlice';
