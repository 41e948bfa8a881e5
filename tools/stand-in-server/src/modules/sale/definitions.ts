/*
 * Describes the models of the sale module: their relations, decimals, labelled choices, defaults
 * and derived fields. The small helpers build repeated parts of these descriptions. Functions
 * under extend work out further fields from a record; those for orders, order lines and variants
 * come from orders.ts and variants.ts, the short ones stand here. The one onSave hook changes a
 * cart line itself.
 */
import { inverse, many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { models } from './models.ts';
import { lineDetails, orderDetails, salesTeam } from './orders.ts';
import { priceListOf } from './prices.ts';
import { valuesOf } from './variants.ts';

/**
 * Products, variants and configurations number their attribute fields from 1 to 5, and inSlots
 * makes one relation for each number.
 */
const slots = [1, 2, 3, 4, 5];

/**
 * The callback gives the field name for a slot, so slot 2 becomes productVariantValue2 or, with
 * the other template, productVariantValue2Set. The five fields share one relation object.
 */
const inSlots = (name: (slot: number) => string, relation: ReturnType<typeof one>) =>
  Object.fromEntries(slots.map((slot) => [name(slot), relation]));

/**
 * Gives each named field two decimals: amounts('minQty', 'amount') is { minQty: 2, amount: 2 }.
 * This matches the rounding to cents in amounts.ts.
 */
const amounts = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, 2]));

/**
 * These are ids of clients that show special cases. Client 7 is blocked, client 3 is factorized,
 * and both belong to companies 1 and 2.
 */
const blockedClient = 7;
const factorizedClient = 3;
const ownedByBoth = [3, 7];

/**
 * The numbers in the selections are also written as constants elsewhere: the order statuses 1 to 4
 * in orders.ts, the price list types 1 and 3 in prices.ts. Change them together. The labels serve
 * as keys in french.ts, so a new wording needs its key changed there too.
 */
export const definitions: Record<string, Model> = {
  [models.Product]: {
    relations: {
      configurator: one(models.Configurator),
      productVariantConfig: one(models.ProductVariantConfig),
      saleCurrency: one(models.Currency),
      saleProductMultipleQtyList: inverse(models.ProductMultipleQty, 'product'),
    },
    selections: {
      productTypeSelect: [
        ['service', 'Service'],
        ['storable', 'Storable'],
      ],
      productSubTypeSelect: [
        [1, 'Finished product'],
        [2, 'Semi-finished product'],
        [3, 'Component'],
      ],
    },
    defaults: { expense: false, isShippingCostsProduct: false, inAti: false },
    // A model product owns the variant configuration with its own id, and its variants share it
    // through parentProduct: the variants of model 4001 get configuration 4001. TUB-700, which has
    // the multiple quantities 10 and 500 in index.ts, is the one product whose quantity may not be
    // forced. An empty description passes through as it is, so such a product gets no internal
    // note either.
    extend: ({ id, code, isModel, parentProduct, productFamily, description }) => ({
      saleCurrency: 1,
      productSubTypeSelect: productFamily === 1 ? 1 : 3,
      productVariantConfig: isModel ? id : parentProduct,
      allowToForceSaleQty: code !== 'TUB-700',
      configurator: code === 'PORTEUR' ? 1 : null,
      internalDescription: description && '<p>Ask the workshop before you promise a date.</p>',
    }),
  },
  [models.ProductMultipleQty]: {
    relations: { product: one(models.Product) },
    decimals: { multipleQty: 2 },
  },
  [models.ProductVariant]: {
    relations: inSlots((slot) => `productVariantValue${slot}`, one(models.ProductVariantValue)),
    extend: valuesOf,
  },
  [models.ProductVariantConfig]: {
    relations: {
      ...inSlots((slot) => `productVariantAttr${slot}`, one(models.ProductVariantAttr)),
      ...inSlots((slot) => `productVariantValue${slot}Set`, many(models.ProductVariantValue)),
    },
  },
  [models.ProductVariantAttr]: { names: ['code'] },
  [models.ProductVariantValue]: {
    relations: { productVariantAttr: one(models.ProductVariantAttr) },
    selections: {
      applicationPriceSelect: [
        [0, 'Sale price'],
        [1, 'Cost price'],
        [2, 'Purchase price'],
      ],
    },
  },
  [models.ProductCompany]: {
    relations: {
      company: one(models.Company),
      product: one(models.Product),
      saleCurrency: one(models.Currency),
    },
    decimals: amounts('salePrice'),
  },
  [models.ComplementaryProduct]: {
    relations: { originalProduct: one(models.Product), product: one(models.Product) },
    decimals: amounts('qty'),
  },
  [models.PriceList]: {
    names: ['title'],
    selections: {
      typeSelect: [
        [1, 'Sale'],
        [2, 'Purchase'],
        [3, 'Customer contract'],
        [4, 'Supplier contract'],
      ],
    },
  },
  [models.PriceListLine]: {
    relations: { priceList: one(models.PriceList), product: one(models.Product) },
    decimals: amounts('minQty', 'amount'),
  },
  [models.PartnerPriceList]: {
    relations: { priceListSet: many(models.PriceList) },
    names: ['label'],
  },
  [models.Partner]: {
    relations: { salePartnerPriceList: one(models.PartnerPriceList) },
    defaults: { factorizedCustomer: false, hasBlockedAccount: false },
    // Clients that priceListOf does not name get null, as client 7 does. For clients outside
    // ownedByBoth the spread of false adds nothing, so companySet is left out rather than set to
    // an empty list.
    extend: ({ id }) => ({
      salePartnerPriceList: priceListOf[id as number] ?? null,
      factorizedCustomer: id === factorizedClient,
      hasBlockedAccount: id === blockedClient,
      ...(ownedByBoth.includes(id as number) && { companySet: [1, 2] }),
    }),
  },
  [models.SaleConfig]: { relations: { company: one(models.Company) } },
  [models.Cart]: {
    relations: {
      company: one(models.Company),
      partner: one(models.Partner),
      user: one(models.User),
      cartLineList: inverse(models.CartLine, 'cart'),
    },
  },
  [models.CartLine]: {
    relations: {
      cart: one(models.Cart),
      product: one(models.Product),
      unit: one(models.Unit),
      variantProduct: one(models.Product),
    },
    decimals: amounts('qty'),
    // The chosen variant wins over the product: a line with product 4002 and variantProduct 4005
    // is saved with product 4005. When variantProduct is null or undefined the product stays. The
    // line is changed in place and nothing is returned.
    onSave: (_, line) => {
      line.product = line.variantProduct ?? line.product;
    },
  },
  [models.SaleOrder]: {
    relations: {
      contactPartner: one(models.Partner),
      currency: one(models.Currency),
      deliveredPartner: one(models.Partner),
      fiscalPosition: one(models.FiscalPosition),
      invoicedPartner: one(models.Partner),
      opportunity: one(models.Opportunity),
      priceList: one(models.PriceList),
      salespersonUser: one(models.User),
      team: one(models.Team),
      tradingName: one(models.TradingName),
    },
    decimals: amounts(
      'exTaxTotal',
      'taxTotal',
      'inTaxTotal',
      'amountInvoiced',
      'advanceTotal',
      'accountedRevenue',
      'totalCostPrice',
      'totalGrossMargin',
      'marginRate',
      'markup',
    ),
    selections: {
      statusSelect: [
        [1, 'Draft quotation'],
        [2, 'Finalized quotation'],
        [3, 'Order confirmed'],
        [4, 'Order completed'],
        [5, 'Canceled'],
      ],
    },
    defaults: {
      statusSelect: 1,
      saleOrderTypeSelect: 1,
      deliveryState: 1,
      invoicingState: 1,
      amountInvoiced: 0,
      advanceTotal: 0,
      currency: 1,
      fiscalPosition: 1,
      tradingName: 1,
      team: salesTeam,
      inAti: false,
      oneoffSale: false,
      orderBeingEdited: false,
    },
    extend: orderDetails,
    printing: ['Sale order'],
  },
  [models.SaleOrderLine]: {
    decimals: amounts(
      'price',
      'priceDiscounted',
      'inTaxPrice',
      'exTaxTotal',
      'inTaxTotal',
      'subTotalCostPrice',
      'subTotalGrossMargin',
      'subMarginRate',
      'subTotalMarkup',
    ),
    defaults: { typeSelect: 0, deliveredQty: 0, deliveryState: 1, reservedQty: 0 },
    extend: lineDetails,
  },
};
