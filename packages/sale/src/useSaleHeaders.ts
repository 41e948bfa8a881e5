import { useCreationHeader, useRecordHeader, useSelector, useTranslator } from '@yav/core';
import { MODEL } from './models/MODEL';
import { useIsOrder } from './orders/useIsOrder';

/** The order and its lines are headed by what it is: a quotation until it is confirmed. */
function useOrderTitle() {
  const { t } = useTranslator();
  const isOrder = useIsOrder();
  const status = useSelector(({ sale_saleOrder }) => sale_saleOrder.saleOrder?.statusSelect);
  const title = t(isOrder(status) ? 'Sale_SaleOrder' : 'Sale_SaleQuotation');
  return { headerTitle: title, attachedFileScreenTitle: title };
}

function useSaleOrderDetailsActions() {
  useRecordHeader('sale_saleOrder_details', {
    model: MODEL.SaleOrder,
    modelId: useSelector(({ sale_saleOrder }) => sale_saleOrder.saleOrder?.id),
    ...useOrderTitle(),
  });
}

function useSaleOrderLineDetailsActions() {
  useRecordHeader('sale_saleOrderLine_details', {
    model: MODEL.SaleOrderLine,
    modelId: useSelector(({ sale_saleOrderLine }) => sale_saleOrderLine.saleOrderLine?.id),
    ...useOrderTitle(),
  });
}

function useProductDetailsActions() {
  useRecordHeader('sale_product_details', {
    model: MODEL.Product,
    modelId: useSelector(({ sale_product }) => sale_product.product?.id),
  });
}

function useClientDetailsActions() {
  const customer = useSelector(({ sale_customer }) => sale_customer.customer);
  useRecordHeader('sale_client_details', {
    model: MODEL.Partner,
    modelId: customer?.id,
    attachedFileScreenTitle: customer?.name ?? undefined,
  });
}

function useCartLineDetailsActions() {
  useRecordHeader('sale_cartLine_details', {
    model: MODEL.CartLine,
    modelId: useSelector(({ sale_cartLine }) => sale_cartLine.cartLine?.id),
  });
}

/** Offered to everybody: the server says who may create a quotation. */
function useSaleQuotationsActions() {
  useCreationHeader('sale_saleQuotation_list', {
    key: 'newSaleQuotation',
    title: 'Sale_NewSaleQuotation',
    screen: 'SaleQuotationCreationScreen',
  });
}

/** What the headers of the sales screens offer. */
export function useSaleHeaders() {
  useSaleOrderDetailsActions();
  useSaleOrderLineDetailsActions();
  useProductDetailsActions();
  useClientDetailsActions();
  useCartLineDetailsActions();
  useSaleQuotationsActions();
}
