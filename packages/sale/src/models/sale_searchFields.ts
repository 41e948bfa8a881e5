/** What a typed text is matched against. */
export const sale_searchFields: Record<string, string[]> = {
  sale_product: ['name', 'code', 'productFamily.name', 'productCategory.name', 'description'],
  sale_productCategory: ['name'],
  sale_saleOrder: ['saleOrderSeq', 'externalReference'],
  sale_customer: ['fullName', 'name', 'partnerSeq'],
  sale_customerCategory: ['name'],
  sale_complementaryProduct: ['product.name', 'product.code'],
  sale_priceListLine: ['priceList.title'],
  sale_cartLine: ['product.name', 'product.code'],
};
