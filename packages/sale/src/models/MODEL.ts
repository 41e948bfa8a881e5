/** Class names of the server's models that the sales module reads and writes. */
export const MODEL = {
  Cart: 'com.zolvec.apps.sale.db.Cart',
  CartLine: 'com.zolvec.apps.sale.db.CartLine',
  ComplementaryProduct: 'com.zolvec.apps.sale.db.ComplementaryProduct',
  Partner: 'com.zolvec.apps.base.db.Partner',
  PartnerCategory: 'com.zolvec.apps.base.db.PartnerCategory',
  PriceList: 'com.zolvec.apps.base.db.PriceList',
  PriceListLine: 'com.zolvec.apps.base.db.PriceListLine',
  Product: 'com.zolvec.apps.base.db.Product',
  ProductCategory: 'com.zolvec.apps.base.db.ProductCategory',
  ProductCompany: 'com.zolvec.apps.base.db.ProductCompany',
  ProductVariantConfig: 'com.zolvec.apps.base.db.ProductVariantConfig',
  ProductVariantValue: 'com.zolvec.apps.base.db.ProductVariantValue',
  SaleConfig: 'com.zolvec.apps.sale.db.SaleConfig',
  SaleOrder: 'com.zolvec.apps.sale.db.SaleOrder',
  SaleOrderLine: 'com.zolvec.apps.sale.db.SaleOrderLine',
  StockMove: 'com.zolvec.apps.stock.db.StockMove',
} as const;
