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
export { PartnerCard } from './orderDetails/PartnerCard';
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
export { SaleModule } from './saleModule';
export { CartLineCard } from './shared/CartLineCard';
export { CompanyPicker } from './shared/CompanyPicker';
export { PriceDetails } from './shared/PriceDetails';
export { fetchSaleConfig, fetchSaleConfigApi } from './taxMode/saleConfigSlice';
export { TaxModeBadge } from './taxMode/TaxModeBadge';
