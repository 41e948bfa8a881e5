// Cards and pickers
export { DescriptionCard } from './cards/DescriptionCard';
export { SmallPropertyCard } from './cards/SmallPropertyCard';
// Statuses, dates and texts of stock records
export { InternalMoveCreation } from './internalMoves/InternalMoveCreation';
export { displayInventorySeq } from './inventories/displayInventorySeq';
export { Inventory } from './inventories/Inventory';
export { displayLine } from './moveLines/displayLine';
export { displayStockMoveSeq } from './moveLines/displayStockMoveSeq';
export { SearchLineContainer } from './moveLines/SearchLineContainer';
export { StockMove } from './moveLines/StockMove';
export { StockMoveLine } from './moveLines/StockMoveLine';
export { type ShowLineOptions, showLine } from './moveLines/showLine';
export { displayPartner } from './partners/displayPartner';
export { PartnerSearchBar } from './partners/PartnerSearchBar';
// Products, partners, locations, tracking numbers: services
export { searchClientsFilter, searchSuppliersFilter } from './partners/partnerApi';
// Products, partners, locations, tracking numbers: store actions
export { filterClients, filterSuppliers } from './partners/partnerSlice';
export { ProductSearchBar } from './products/ProductSearchBar';
export type { ProductStockIndicators } from './products/ProductStockIndicators';
export {
  fetchVariantAttributes,
  fetchVariants,
  getProductStockIndicators,
  searchProductsFilter,
  searchProductWithId,
  updateLocker,
} from './products/productApi';
export { fetchProductWithId, searchProducts, updateProductLocker } from './products/productSlice';
export { StockIndicator } from './products/StockIndicator';
export type { StockProductRecord } from './products/StockProductRecord';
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
export { StockModule } from './stockModule';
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
