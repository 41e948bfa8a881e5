/*
 * Declares the selections of the sales models: for each listed field, the names under which code
 * refers to the raw values the server stores. Screens read them through useTypes and compare a
 * record's field with, say, statuses.Confirmed instead of the number 3. The same array feeds the
 * type side, since the module augmentation at the end derives its table from it, so values and
 * types can't drift apart.
 */
import { declareSelection, type SelectionsOf, type TypeObject } from '@yav/core';
import { MODEL } from './MODEL';

/**
 * Each tuple is a name, the stored value, then optionally a text key for the title and a theme
 * colour: status 2 is Finalized, titled by Sale_Status_Finalized, with plannedColor. Zero is a
 * real value in several fields, such as Standard in a line's typeSelect, so test for null or
 * undefined and not for truthiness. The const assertion keeps the literals that SelectionsOf works
 * from, while satisfies checks the shape without widening them.
 */
export const sale_typeObjects = [
  {
    modelName: MODEL.SaleOrder,
    fields: {
      statusSelect: declareSelection(
        ['Draft', 1, 'Sale_Status_Draft', 'secondaryColor'],
        ['Finalized', 2, 'Sale_Status_Finalized', 'plannedColor'],
        ['Confirmed', 3, 'Sale_Status_Confirmed', 'infoColor'],
        ['Completed', 4, 'Sale_Status_Completed', 'successColor'],
      ),
      saleOrderTypeSelect: declareSelection(['Standard', 1], ['Subscription', 2]),
      deliveryState: declareSelection(
        ['NotDelivered', 1],
        ['PartiallyDelivered', 2],
        ['Delivered', 3],
      ),
      invoicingState: declareSelection(
        ['NotInvoiced', 1],
        ['PartiallyInvoiced', 2],
        ['Invoiced', 3],
      ),
    },
  },
  {
    modelName: MODEL.SaleOrderLine,
    fields: {
      typeSelect: declareSelection(
        ['Standard', 0, 'Sale_SOLineType_Standard'],
        ['Title', 1, 'Sale_SOLineType_Title'],
        ['StartOfPack', 2, 'Sale_SOLineType_StartOfPack'],
        ['EndOfPack', 3, 'Sale_SOLineType_EndOfPack'],
      ),
      saleSupplySelect: declareSelection(
        ['None', 0, 'Sale_SaleSupply_None'],
        ['FromStock', 1, 'Sale_SaleSupply_FromStock'],
        ['Purchase', 2, 'Sale_SaleSupply_Purchase'],
        ['Produce', 3, 'Sale_SaleSupply_Produce'],
        ['StockAndProduce', 4, 'Sale_SaleSupply_StockAndProduce'],
      ),
    },
  },
  {
    modelName: MODEL.Product,
    // The stock module has selections of its own for this model.
    specificKey: 'SaleProduct',
    fields: {
      productSubTypeSelect: declareSelection(
        ['FinishedProduct', 1, 'Sale_ProductSubType_FinishedProduct'],
        ['SemiFinishedProduct', 2, 'Sale_ProductSubType_SemiFinishedProduct'],
        ['Component', 3, 'Sale_ProductSubType_Component'],
      ),
      procurementMethodSelect: declareSelection(
        ['Buy', 'buy', 'Sale_ProcurementMethod_Buy'],
        ['Produce', 'produce', 'Sale_ProcurementMethod_Produce'],
        ['BuyAndProduce', 'buyAndProduce', 'Sale_ProcurementMethod_BuyProduce'],
      ),
      productTypeSelect: declareSelection(
        ['Service', 'service', 'Sale_ProductType_Service'],
        ['Storable', 'storable', 'Sale_ProductType_Storable'],
      ),
    },
  },
  {
    modelName: MODEL.PriceList,
    fields: {
      typeSelect: declareSelection(
        ['Sale', 1, 'Sale_PriceListType_Sale'],
        ['Purchase', 2, 'Sale_PriceListType_Purchase'],
        ['CustomerContract', 3, 'Sale_PriceListType_CustomerContract'],
        ['SupplierContract', 4, 'Sale_PriceListType_SupplierContract'],
      ),
    },
  },
  {
    modelName: MODEL.PriceListLine,
    fields: {
      typeSelect: declareSelection(['Discount', 1], ['Increase', 2], ['Replace', 3]),
      amountTypeSelect: declareSelection(['NoDiscount', 0], ['InPercent', 1], ['Fixed', 2]),
    },
  },
  {
    modelName: MODEL.ProductVariantValue,
    specificKey: 'ProductVariant',
    fields: {
      applicationPriceSelect: declareSelection(
        ['SalePrice', 0, 'Sale_Application_SalePrice'],
        ['CostPrice', 1, 'Sale_Application_CostPrice'],
        ['PurchasePrice', 2, 'Sale_Application_PurchasePrice'],
      ),
    },
  },
] as const satisfies readonly TypeObject[];

/**
 * Merges the selections into the core's interface by declaration, so other code sees them typed;
 * it adds nothing at run time.
 */
declare module '@yav/core' {
  interface SelectionTable extends SelectionsOf<typeof sale_typeObjects> {}
}
