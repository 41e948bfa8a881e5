import { getNewestRecord, useSelector } from '@yav/core';
import type { InventoryRecord } from './InventoryRecord';

/** The inventory that a line screen was opened with, in its newest known state. */
export const useNewestInventory = (given: InventoryRecord): InventoryRecord =>
  getNewestRecord(
    given,
    useSelector((state) => state.inventory.inventory),
  );
