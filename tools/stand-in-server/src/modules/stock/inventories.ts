/*
 * Handles inventories from planning to validation, together with the lines that hold the counts.
 * Lines can be added or corrected while the inventory is in progress or completed. The stock
 * itself changes only when the inventory is validated, and then by the difference between what was
 * counted and what is held.
 */
import type { StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { currentRecord } from '../../services/suiteReply.ts';
import { createService, statusService, updateService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { models } from './models.ts';
import { changeStock, stockLine } from './stockQuantities.ts';

const inProgress = 3;
const completed = 4;
const validated = 5;

/** A validated inventory makes the stock what was counted; uncounted lines change nothing. */
function applyCount({ database }: ServiceCall, inventory: StoredRecord): void {
  const { stockLocation } = inventory;
  const entity = { model: models.Inventory, record: inventory };
  for (const { record: line } of database.related(entity, 'inventoryLineList')) {
    const { product, trackingNumber, realQty } = line;
    const held = stockLine(database, { stockLocation, product, trackingNumber })?.currentQty ?? 0;
    // A count of 0 is a real result and empties the stock, whereas null means not counted. With 12
    // held and 9 counted, the stock changes by -3.
    if (realQty != null) {
      changeStock(database, { stockLocation, product, trackingNumber }, realQty - held);
    }
  }
}

/** Counts are entered while the inventory runs, and corrected until it is validated. */
function checkCounting(inventory: StoredRecord): void {
  if (![inProgress, completed].includes(inventory.statusSelect)) {
    throw new HttpFailure(400, 'The inventory is not in progress.');
  }
}

/**
 * Validation is possible from in progress or completed, and cancelling from any status before
 * validation. Validated and canceled appear in no list of predecessors, so they are final, and a
 * count cannot be applied a second time.
 */
export const inventoryServices: Route[] = [
  statusService({
    model: models.Inventory,
    path: 'inventory/update-status/:id',
    to: { 2: 2, 3: 3, 4: 4, 5: 5, 6: 6 },
    from: { 2: [1], 3: [2], 4: [3], 5: [3, 4], 6: [1, 2, 3, 4] },
    messageStatus: 'Inventory status successfully updated',
    prepare: (call, inventory, status) => {
      // The request may name another user as the one who completed the count; otherwise it is the
      // caller.
      if (status === completed) return { completedBy: call.body.userId ?? call.user.id };
      if (status !== validated) return {};
      applyCount(call, inventory);
      return { validatedBy: call.user.id, validatedOn: day(0) };
    },
  }),
  createService({
    model: models.InventoryLine,
    path: 'inventory-line',
    fields: {
      inventoryId: 'inventory',
      productId: 'product',
      trackingNumberId: 'trackingNumber',
      rack: 'rack',
      realQty: 'realQty',
    },
    messageStatus: 'Inventory line successfully created',
    prepare: (call, { product, trackingNumber }) => {
      const { database, body } = call;
      const { inventoryId, inventoryVersion } = body;
      // The caller sends the inventory's version along with its id, since adding a line depends on
      // the state of the inventory and not only on the line.
      const inventory = currentRecord(call, models.Inventory, inventoryId, inventoryVersion);
      checkCounting(inventory);
      const { stockLocation } = inventory;
      const { id, unit } = database.get(models.Product, product as number);
      const place = { stockLocation, product: id, trackingNumber: trackingNumber as number };
      // Records the stock at the moment the line is created, or 0 where none is held. Validation
      // does not use this figure but reads the stock again.
      return { unit, currentQty: stockLine(database, place)?.currentQty ?? 0 };
    },
  }),
  updateService({
    model: models.InventoryLine,
    path: 'inventory-line/:id',
    fields: { realQty: 'realQty', description: 'description' },
    messageStatus: 'Inventory line successfully updated',
    // A line has no status of its own, so its inventory decides whether it may still change.
    prepare: ({ database }, line) => checkCounting(database.get(models.Inventory, line.inventory)),
  }),
];
