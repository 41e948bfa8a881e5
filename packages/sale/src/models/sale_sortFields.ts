/**
 * Server fields by which each list is sorted, strongest first; a leading minus, as in
 * '-creationDate', asks for descending order.
 */
export const sale_sortFields: Record<string, string[]> = {
  sale_product: ['code', 'name'],
  sale_saleOrder: ['-creationDate'],
  sale_customer: ['name', 'partnerSeq'],
  sale_customerDelivery: ['statusSelect', '-estimatedDate'],
  sale_saleOrderLine: ['sequence'],
  sale_customerCategory: ['name'],
  sale_complementaryProduct: ['optional'],
  sale_priceListLine: ['priceList.title'],
};
