/** Class names of the server's models that the manufacturing module reads and writes. */
export const MODEL = {
  Machine: 'com.zolvec.apps.production.db.Machine',
  ManufOrder: 'com.zolvec.apps.production.db.ManufOrder',
  ObjectDescription: 'com.zolvec.apps.production.db.ObjectDescription',
  OperationOrder: 'com.zolvec.apps.production.db.OperationOrder',
  ProdProduct: 'com.zolvec.apps.production.db.ProdProduct',
  ProductionOrder: 'com.zolvec.apps.production.db.ProductionOrder',
  StockMoveLine: 'com.zolvec.apps.stock.db.StockMoveLine',
  WorkCenter: 'com.zolvec.apps.production.db.WorkCenter',
} as const;
