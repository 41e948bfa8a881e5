export { PartnerCard } from '@yav/core';
export { fetchVariantAttributes as fetchVariantAttributesApi } from '@yav/stock';
export { ActiveCartScreen, CartLineDetailsScreen, CatalogScreen } from './CartScreens';
export { CartHeader } from './cart/CartHeader';
export { CartLineActionCard } from './cart/CartLineActionCard';
export { CartLinePriceDetails } from './cart/CartLinePriceDetails';
export { CartLineValidationButton } from './cart/CartLineValidationButton';
export {
  addCartLine as addCartLineApi,
  addProductToActiveCart as addProductToActiveCartApi,
  deleteCartLine as deleteCartLineApi,
  emptyCart as emptyCartApi,
  updateCart as updateCartApi,
  updateCartLine as updateCartLineApi,
  validateCart as validateCartApi,
} from './cart/cartApi';
export {
  addCartLine,
  deleteCartLine,
  fetchCartLineById,
  fetchCartLineByIdApi,
  searchCartLine,
  searchCartLineApi,
  updateCartLine,
} from './cart/cartLineSlice';
export { addProductToActiveCart, emptyCart, updateCart, validateCart } from './cart/cartSlice';
export { fetchActiveCart, searchCartApi } from './cart/fetchActiveCart';
export { ValidateCartPopup } from './cart/ValidateCartPopup';
export { CatalogActionCard } from './catalog/CatalogActionCard';
export { ClientActionCard } from './clients/ClientActionCard';
export { ClientCard } from './clients/ClientCard';
export { ClientHeader } from './clients/ClientHeader';
export { DropDownSaleOrderView } from './clients/DropDownSaleOrderView';
export { CategorySearchBar } from './customers/CategorySearchBar';
export { CustomerSearchBar } from './customers/CustomerSearchBar';
export {
  fetchCustomerById,
  fetchCustomerByIdApi,
  searchCustomer,
  searchCustomerApi,
  searchCustomerCategory,
  searchCustomerCategoryApi,
} from './customers/customerSlice';
export { DropdownDescriptionsView } from './orderDetails/DropdownDescriptionsView';
export { DropdownFollowUpView } from './orderDetails/DropdownFollowUpView';
export { DropdownGeneralView } from './orderDetails/DropdownGeneralView';
export { DropdownMarginView } from './orderDetails/DropdownMarginView';
export { PartnerActionCard } from './orderDetails/PartnerActionCard';
export { SaleOrderBottomButton } from './orderDetails/SaleOrderBottomButton';
export { SaleOrderDropdownCards } from './orderDetails/SaleOrderDropdownCards';
export { SaleOrderHeader } from './orderDetails/SaleOrderHeader';
export { SaleOrderPriceDetails } from './orderDetails/SaleOrderPriceDetails';
export { SaleOrderSeeLinesButton } from './orderDetails/SaleOrderSeeLinesButton';
export { DropdownSOLConfigurationView } from './orderLines/DropdownSOLConfigurationView';
export { DropdownSOLMarginView } from './orderLines/DropdownSOLMarginView';
export { SaleOrderLineCard } from './orderLines/SaleOrderLineCard';
export { SaleOrderLineDropdownCards } from './orderLines/SaleOrderLineDropdownCards';
export { SaleOrderLinePriceDetails } from './orderLines/SaleOrderLinePriceDetails';
export {
  fetchSaleOrderLine,
  fetchSaleOrderLineApi,
  fetchSaleOrderLineById,
  fetchSaleOrderLineByIdApi,
} from './orderLines/saleOrderLineSlice';
export { fetchCustomerDelivery, fetchCustomerDeliveryApi } from './orders/customerDeliverySlice';
export { mapStatusToAPIValue } from './orders/mapStatusToAPIValue';
export { SaleOrderCard } from './orders/SaleOrderCard';
export { SaleOrderListView } from './orders/SaleOrderListView';
export { StateBadge } from './orders/StateBadge';
export {
  createSaleOrder as createSaleOrderApi,
  updateSaleOrderStatus as updateSaleOrderStatusApi,
} from './orders/saleOrderApi';
export {
  createSaleOrder,
  fetchSaleOrder,
  fetchSaleOrderApi,
  fetchSaleOrderById,
  fetchSaleOrderByIdApi,
  updateSaleOrderStatus,
} from './orders/saleOrderSlice';
export { ComplementaryProductCard } from './products/ComplementaryProductCard';
export {
  fetchComplementaryProduct,
  fetchComplementaryProductApi,
} from './products/complementaryProductSlice';
export { DropdownMultipleQuantities } from './products/DropdownMultipleQuantities';
export { DropdownProductSale } from './products/DropdownProductSale';
export { DropdownProductTypology } from './products/DropdownProductTypology';
export { PriceListCard } from './products/PriceListCard';
export { ProductCard } from './products/ProductCard';
export { ProductCategorySearchBar } from './products/ProductCategorySearchBar';
export { ProductDescription } from './products/ProductDescription';
export { ProductDropdownCard } from './products/ProductDropdownCard';
export { ProductFloatingButton } from './products/ProductFloatingButton';
export { ProductHeader } from './products/ProductHeader';
export { ProductSearchBar } from './products/ProductSearchBar';
export { fetchPriceListLine, fetchPriceListLineApi } from './products/priceListLineSlice';
export {
  fetchMatchingProduct,
  fetchMatchingProductApi,
  fetchProductById,
  fetchProductByIdApi,
  fetchProductCompanyConfig,
  fetchProductCompanyConfigApi,
  fetchProductVariantConfig,
  fetchProductVariantConfigApi,
  fetchVariantProduct,
  fetchVariantProductApi,
  searchProduct,
  searchProductApi,
  searchProductCategory,
  searchProductCategoryApi,
} from './products/productSlice';
export { VariantProductCard } from './products/VariantProductCard';
export { SaleQuotationCreationButtons } from './quotation/SaleQuotationCreationButtons';
export { SaleQuotationCreationQuantityCard } from './quotation/SaleQuotationCreationQuantityCard';
export { ClientSaleDetailsScreen, ClientSaleListScreen } from './SaleClientScreens';
export {
  SaleOrderDetailsScreen,
  SaleOrderLineDetailsScreen,
  SaleOrderLineListScreen,
  SaleOrdersScreen,
  SaleQuotationCreationScreen,
  SaleQuotationsScreen,
} from './SaleOrderScreens';
export {
  ComplementaryProductsScreen,
  ProductSaleDetailsScreen,
  ProductSaleListScreen,
  ProductSalePriceListsScreen,
  VariantProductsScreen,
} from './SaleProductScreens';
export { SaleModule } from './saleModule';
export { CartLineCard } from './shared/CartLineCard';
export { CompanyPicker } from './shared/CompanyPicker';
export { PriceDetails } from './shared/PriceDetails';
export { fetchSaleConfig, fetchSaleConfigApi } from './taxMode/saleConfigSlice';
export { TaxModeBadge } from './taxMode/TaxModeBadge';
export { VariantPopup } from './variants/VariantPopup';
