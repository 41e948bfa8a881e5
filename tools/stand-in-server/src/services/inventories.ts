/*
 * Moves inventories through their statuses and takes the counted lines. Lines can be created or
 * changed here only while the inventory is in progress; on validation the counted quantities
 * become the stock at the inventory's location. The handlers check status and input before their
 * first write, so a refused status or line leaves nothing half done.
 */
import { day } from '../data/dates.ts';
import type { StoredRecord } from '../database/Database.ts';
import { models } from '../database/models.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { changeStock, stockLine } from './stockQuantities.ts';
import { currentRecord, given, quantity, written } from './suiteReply.ts';

const inProgress = 3;
const completed = 4;
const validated = 5;

/** Each status with those that may follow it. */
const nextStatuses: Record<number, number[]> = { 1: [2, 6], 2: [3, 6], 3: [4, 6], 4: [3, 5, 6] };

/** A validated inventory makes the stock what was counted; uncounted lines change nothing. */
function applyCount({ database }: ServiceCall, inventory: StoredRecord): void {
  const { stockLocation } = inventory;
  const entity = { model: models.Inventory, record: inventory };
  for (const { record: line } of database.related(entity, 'inventoryLineList')) {
    const { product, trackingNumber, realQty } = line;
    // Stock is changed by the difference, not set: with 10 held, a count of 12 passes 2 and a
    // count of 7 passes -3. A place without a stock line counts as holding 0.
    const held = stockLine(database, { stockLocation, product, trackingNumber })?.currentQty ?? 0;
    // A counted 0 has to get through, as it empties the place; a plain truth test would skip it.
    if (realQty != null) {
      changeStock(database, { stockLocation, product, trackingNumber }, realQty - held);
    }
  }
}

function updateStatus(call: ServiceCall) {
  const { database, body, params } = call;
  const inventory = currentRecord(call, models.Inventory, params.id);
  const status = Number(body.status);
  // From 4 an inventory may go back to 3 or on to 5 or 6. 5 and 6 have no entry, so nothing
  // follows them, and a missing status becomes NaN, which is in no list.
  if (!nextStatuses[inventory.statusSelect]?.includes(status)) {
    throw new HttpFailure(400, `Status ${status} can't follow ${inventory.statusSelect}.`);
  }
  // As nothing follows 5, a second validation is refused above and the differences are not booked
  // twice.
  if (status === validated) applyCount(call, inventory);
  // Spreading false adds no fields, so completedBy is written only with status 4 and the
  // validation fields only with 5.
  database.update(models.Inventory, inventory.id, {
    statusSelect: status,
    ...(status === completed && { completedBy: body.userId ?? call.user.id }),
    ...(status === validated && { validatedBy: call.user.id, validatedOn: day(0) }),
  });
  return written('Inventory status successfully updated', inventory);
}

function checkCounting(inventory: StoredRecord): void {
  if (inventory.statusSelect !== inProgress) {
    throw new HttpFailure(400, 'The inventory is not in progress.');
  }
}

function createLine(call: ServiceCall) {
  const { database, body } = call;
  const { inventoryId, inventoryVersion, productId, trackingNumberId = null } = body;
  // The body names the inventory's version inventoryVersion; this copy of the call passes it on
  // under the plain name version.
  const versioned = { ...call, body: { version: inventoryVersion } };
  const inventory = currentRecord(versioned, models.Inventory, inventoryId);
  checkCounting(inventory);
  const product = database.get(models.Product, productId);
  const { stockLocation } = inventory;
  const place = { stockLocation, product: product.id, trackingNumber: trackingNumberId };
  // The line's currentQty is a snapshot from the moment of its creation. Validation does not use
  // it but reads the stock anew.
  const line = database.insert(models.InventoryLine, {
    inventory: inventory.id,
    product: product.id,
    trackingNumber: trackingNumberId,
    unit: product.unit,
    rack: body.rack ?? null,
    currentQty: stockLine(database, place)?.currentQty ?? 0,
    realQty: quantity(body.realQty, 'realQty'),
  });
  return written('Inventory line successfully created', line);
}

function updateLine(call: ServiceCall) {
  const { database, body, params } = call;
  const line = currentRecord(call, models.InventoryLine, params.id);
  checkCounting(database.get(models.Inventory, line.inventory));
  // Null and missing values alike become undefined before given gets them, while a count of 0 is
  // kept.
  const values = given({
    realQty: body.realQty == null ? undefined : quantity(body.realQty, 'realQty'),
    description: body.description ?? undefined,
  });
  database.update(models.InventoryLine, line.id, values);
  return written('Inventory line successfully updated', line);
}

export const inventoryRoutes: Route[] = [
  { method: 'PUT', path: '/ws/yav/inventory/update-status/:id', handle: updateStatus },
  { method: 'POST', path: '/ws/yav/inventory-line', handle: createLine },
  { method: 'PUT', path: '/ws/yav/inventory-line/:id', handle: updateLine },
];
