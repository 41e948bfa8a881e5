/*
 * Puts the sale module together for the server: definitions, sample records, settings, rights,
 * translations and services. Importing the other files already builds their records, so a wrong
 * product code fails on load. The records kept here are small ones, or ones derived from the
 * finished catalog. The exported object then merges the groups of records by model name.
 */
import type { Records, ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { cartRecords } from './carts.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';
import { models } from './models.ts';
import { quotationRecords, salesTeam } from './orders.ts';
import { priceRecords } from './prices.ts';
import { newProducts, productById, productFrench, productWithCode } from './products.ts';
import { saleServices } from './services.ts';
import { variantRecords } from './variants.ts';

/**
 * Category 1 is taken from the whole catalog, so a product added there with this category also
 * gets a company price and complements below.
 */
const bicycles = [...productById.values()].filter(({ productCategory }) => productCategory === 1);

/**
 * Each bicycle gets these four rows, the lock as the one that is not optional. The codes are
 * looked up once per bicycle.
 */
const complements: Array<[code: string, qty: number, optional: boolean]> = [
  ['LOK-U', 1, false],
  ['HEL-LUMEN-M', 1, true],
  ['BTL-600', 2, true],
  ['SRV-CHECK', 1, true],
];

/**
 * The groups are spread into one object by model name, and a later group replaces an earlier one's
 * list rather than adding to it. Keep the rows of a model in one group. For company 2 the bicycles
 * cost 90 percent, rounded to whole units: 899 becomes 809.
 */
const records: Records = {
  [models.Team]: [{ id: salesTeam, name: 'Sales' }],
  [models.Configurator]: [{ id: 1, name: 'Cargo bike' }],
  [models.FiscalPosition]: [{ id: 1, name: 'France' }],
  [models.TradingName]: [{ id: 1, name: 'Velocité Pro' }],
  [models.SaleConfig]: [
    { id: 1, company: 1, saleOrderInAtiSelect: 4 },
    { id: 2, company: 2, saleOrderInAtiSelect: 1 },
  ],
  [models.ProductMultipleQty]: [
    { name: 'Box', multipleQty: 10, product: productWithCode('TUB-700') },
    { name: 'Pallet', multipleQty: 500, product: productWithCode('TUB-700') },
  ],
  [models.ProductCompany]: bicycles.map((product) => ({
    company: 2,
    product: product.id,
    salePrice: Math.round((product.salePrice as number) * 0.9),
    saleCurrency: 2,
    procurementMethodSelect: 'buy',
  })),
  [models.ComplementaryProduct]: bicycles.flatMap(({ id }) =>
    complements.map(([code, qty, optional]) => ({
      originalProduct: id,
      product: productWithCode(code),
      qty,
      optional,
    })),
  ),
};

/** The catalog, the carts and the orders. */
export const sale: ServerModule = {
  app: 'app-sale',
  installs: ['sale'],
  models: definitions,
  records: {
    ...newProducts,
    ...variantRecords,
    ...priceRecords,
    ...quotationRecords,
    ...cartRecords,
    ...records,
  },
  configurations: {
    AppSale: { isCartManagementEnabled: true, manageMultipleSaleQuantity: true },
    AppBase: { enableTradingNamesManagement: true, productInAtiSelect: 3 },
  },
  mobileSettings: {
    isConfiguratorProductShown: true,
    isGenericProductShown: true,
    productTypesToDisplay: ['service', 'storable'],
  },
  shortcuts: [
    { mobileScreenName: 'SaleOrdersScreen', iconName: 'file-earmark-ruled', name: 'Sales' },
  ],
  roles: [
    {
      name: 'Order taker',
      users: [people.demo, people.marie, people.lea],
      rights: { 'com.zolvec.apps.sale.db.*': 'all', 'com.zolvec.apps.account.db.*': 'read' },
    },
  ],
  french: { ...french, ...productFrench },
  services: saleServices,
};
