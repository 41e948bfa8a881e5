import type { ServerRecord } from '@yav/core';

export const displayInventorySeq = (inventory?: Partial<ServerRecord> | null): string =>
  inventory?.inventorySeq;
