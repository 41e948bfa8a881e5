/*
 * Builds the starting records of the stock models when the module loads. A loop over the stocked
 * products fills two shared arrays, one with the lines that say how much lies where and one with
 * the tracking numbers, and the exported record set refers to both. Corrections and inventory
 * lines take their amounts and racks from the same functions as the loop, so the figures agree
 * with the stock they describe. The order matters: the arrays and helper constants must exist
 * before the loop runs.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { productNamed, stockedProducts } from '../base/products.ts';
import { models } from './models.ts';

const internal = 1;
const external = 2;
const virtual = 3;

/**
 * These numbers are the ids of the rows in stockLocations below, so the two lists have to change
 * together.
 */
export const locations = {
  warehouse: 1,
  shop: 2,
  workshop: 3,
  uk: 4,
  clients: 5,
  suppliers: 6,
  production: 7,
};

/**
 * The defaults come before the row in the final map, so a row can override them: the Bristol depot
 * keeps company 2 while the others get company 1.
 */
const stockLocations = [
  { id: 1, name: 'Main warehouse', serialNumber: 'LOC-MAIN', typeSelect: internal },
  { id: 2, name: 'Shop', serialNumber: 'LOC-SHOP', typeSelect: internal, parentStockLocation: 1 },
  {
    id: 3,
    name: 'Workshop',
    serialNumber: 'LOC-WORK',
    typeSelect: internal,
    parentStockLocation: 1,
  },
  { id: 4, name: 'Bristol depot', serialNumber: 'LOC-UK', typeSelect: internal, company: 2 },
  { id: 5, name: 'Customers', serialNumber: 'LOC-CUST', typeSelect: virtual },
  { id: 6, name: 'Suppliers', serialNumber: 'LOC-SUPP', typeSelect: virtual },
  { id: 7, name: 'Production', serialNumber: 'LOC-PROD', typeSelect: virtual },
  { id: 8, name: 'Repairs at Cycles Loire', serialNumber: 'LOC-REPAIR', typeSelect: external },
].map((location) => ({ company: 1, isNotInCalculStock: false, ...location }));

/** How much of the nth product lies in the main warehouse: some plenty, some little, some none. */
const amounts = [60, 45, 120, 8, 0, 85, 30, 3, 150, 40];
/**
 * Serves both as the total of a tracked product and as the number of single pieces made for it in
 * the loop, which keeps the one line of 4 equal to the four lines of 1.
 */
const piecesOfTracked = 4;

/**
 * The amount depends on the product's position in stockedProducts, not on its id, and the list of
 * ten starts over: position 12 gives amounts[2], which is 120. The product must be a stocked one,
 * because an unknown id leads to index -1 and the next read throws.
 */
export function amountInWarehouse(product: number): number {
  const index = stockedProducts.findIndex(({ id }) => id === product);
  const isTracked = stockedProducts[index].trackingNumberConfiguration !== null;
  return isTracked ? piecesOfTracked : amounts[index % amounts.length];
}

const trackingNumbers: Array<{
  id: number;
  product: number;
  trackingNumberSeq: string;
  [field: string]: unknown;
}> = [];
/**
 * Holds two kinds of line: the whole quantity of a product, which has a stockLocation, and the
 * quantity of one tracking number, which has a detailsStockLocation instead.
 */
const locationLines: Array<{ id: number; [field: string]: unknown }> = [];

/**
 * Ids follow the order of insertion, starting at 1. The given line is spread last, so it could
 * replace the defaults, for instance with a futureQty that differs from currentQty.
 */
function addLine(line: Record<string, unknown>): void {
  locationLines.push({
    id: locationLines.length + 1,
    futureQty: line.currentQty,
    reservedQty: 0,
    ...line,
  });
}

const pad = (number: number): string => String(number).padStart(2, '0');

/** Where a product lies at a location: everything that names its locker names this one. */
function rackOf(product: number, location: number): string | null {
  // The position decides the rack, so inserting a product in the middle of stockedProducts moves
  // the ones after it. Position 13 lies in S-14 in the shop and in B-03 in the warehouse: 13 % 6
  // picks B, and 1 + floor(13 / 6) is 3. Other locations have no racks.
  const index = stockedProducts.findIndex(({ id }) => id === product);
  if (location === locations.shop) return `S-${pad(index + 1)}`;
  return location === locations.warehouse
    ? `${'ABCDEF'[index % 6]}-${pad(1 + Math.floor(index / 6))}`
    : null;
}

for (const [
  index,
  { id: product, code, unit, trackingNumberConfiguration },
] of stockedProducts.entries()) {
  const inWarehouse = amountInWarehouse(product);
  const rack = rackOf(product, locations.warehouse);
  addLine({ product, unit, rack, stockLocation: locations.warehouse, currentQty: inWarehouse });
  // Positions 0, 3, 6 and so on also lie in the shop, and below, positions 0, 5, 10 and so on in
  // the depot. Tracked products are left out of both, so their pieces are in the main warehouse
  // alone.
  if (index % 3 === 0 && !trackingNumberConfiguration) {
    addLine({
      product,
      unit,
      rack: rackOf(product, locations.shop),
      stockLocation: locations.shop,
      currentQty: 5,
    });
  }
  if (index % 5 === 0 && !trackingNumberConfiguration) {
    addLine({ product, unit, rack: null, stockLocation: locations.uk, currentQty: 8 });
  }
  if (!trackingNumberConfiguration) continue;
  // The stock of a tracked product is told once in all, and once for each of its numbers.
  for (let number = 1; number <= piecesOfTracked; number += 1) {
    // The id runs on over all tracked products, while the number in the sequence restarts for
    // each. The second piece of the second tracked product gets id 6 and serial number SN100006,
    // but its sequence ends in -002.
    const trackingNumber = trackingNumbers.length + 1;
    const trackingNumberSeq = `${code}-${String(number).padStart(3, '0')}`;
    trackingNumbers.push({
      id: trackingNumber,
      product,
      trackingNumberSeq,
      serialNumber: `SN${String(100_000 + trackingNumber)}`,
      origin: number % 2 ? 'Nantes workshop' : null,
      counter: 1,
    });
    // Has no stockLocation on purpose: stockLine finds the whole quantity by that field, and a sum
    // over it would otherwise count each piece twice.
    addLine({
      product,
      unit,
      rack,
      trackingNumber,
      detailsStockLocation: locations.warehouse,
      currentQty: 1,
    });
  }
}

/**
 * Throws on an unknown sequence, so a misspelt one fails at once instead of leaving a record with
 * an undefined reference.
 */
export function trackingNumberNamed(seq: string): number {
  const found = trackingNumbers.find(({ trackingNumberSeq }) => trackingNumberSeq === seq);
  if (!found) throw new Error(`No tracking number ${seq}`);
  return found.id;
}

const chain = productNamed('CHN-11').id;
const tube = productNamed('TUB-700').id;
const bell = productNamed('BEL-BRASS').id;
const rim = productNamed('RIM-700').id;

/**
 * In the inventory lines too, the row is spread over the defaults. Inventory 1 counts the shop, so
 * its rows give their own currentQty (5 and 0), because the default is the amount in the main
 * warehouse. Where a row gives no realQty, it stays null. The first correction is worked out from
 * the same amount, with a realQty 3 below its baseQty.
 */
export const warehouse: Records = {
  [models.StockLocation]: stockLocations,
  [models.TrackingNumberConfiguration]: [{ id: 1, name: 'One number for each piece or lot' }],
  [models.TrackingNumber]: trackingNumbers,
  [models.StockLocationLine]: locationLines,
  [models.SupplierCatalog]: [
    {
      id: 1,
      supplierPartner: 9,
      product: rim,
      productSupplierName: 'Jante 700C 32T',
      productSupplierCode: 'JD-700-32',
    },
    {
      id: 2,
      supplierPartner: 10,
      product: chain,
      productSupplierName: 'Chaîne 11V',
      productSupplierCode: 'CP-11V',
    },
  ],
  [models.StockCorrectionReason]: [
    { id: 1, name: 'Counting difference' },
    { id: 2, name: 'Damaged' },
    { id: 3, name: 'Lost' },
    { id: 4, name: 'Found' },
  ],
  [models.StockCorrection]: [
    {
      id: 1,
      statusSelect: 1,
      product: tube,
      stockLocation: 1,
      baseQty: amountInWarehouse(tube),
      realQty: amountInWarehouse(tube) - 3,
      stockCorrectionReason: 1,
      comments: 'Recount on Monday.',
      createdOn: moment(-1),
    },
    {
      id: 2,
      statusSelect: 2,
      product: bell,
      stockLocation: 2,
      baseQty: 6,
      realQty: 5,
      stockCorrectionReason: 2,
      comments: null,
      createdOn: moment(-9),
      validationDateT: moment(-8),
    },
  ],
  [models.Inventory]: [
    {
      id: 1,
      inventorySeq: 'INV0008',
      inventoryTitle: 'Shop, monthly',
      statusSelect: 2,
      stockLocation: 2,
      plannedStartDateT: moment(1),
      plannedEndDateT: moment(1, '17:00'),
    },
    {
      id: 2,
      inventorySeq: 'INV0007',
      inventoryTitle: 'Tyres and tubes',
      statusSelect: 3,
      stockLocation: 1,
      productCategory: 4,
      plannedStartDateT: moment(0),
      plannedEndDateT: moment(1),
    },
    {
      id: 3,
      inventorySeq: 'INV0006',
      inventoryTitle: 'Rack A',
      statusSelect: 5,
      stockLocation: 1,
      fromRack: 'A-01',
      toRack: 'A-08',
      plannedStartDateT: moment(-20),
      plannedEndDateT: moment(-19),
      validatedOn: day(-18),
    },
  ].map((inventory) => ({
    company: 1,
    typeSelect: 1,
    description: null,
    createdOn: moment(-30),
    updatedOn: moment(-2),
    ...inventory,
  })),
  [models.InventoryLine]: [
    { inventory: 1, product: bell, currentQty: 5 },
    { inventory: 2, product: tube, realQty: amountInWarehouse(tube) - 1 },
    { inventory: 2, product: productNamed('TYR-TERROIR-28').id },
    { inventory: 2, product: productNamed('TYR-TERROIR-32').id },
    { inventory: 3, product: chain, realQty: amountInWarehouse(chain) },
    { inventory: 1, product: tube, currentQty: 0 },
  ].map((line, index) => ({
    id: index + 1,
    unit: 1,
    realQty: null,
    description: null,
    trackingNumber: null,
    currentQty: amountInWarehouse(line.product),
    rack: rackOf(line.product, line.inventory === 1 ? locations.shop : locations.warehouse),
    ...line,
  })),
};
