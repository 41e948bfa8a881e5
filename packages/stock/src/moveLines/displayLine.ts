import type { ServerRecord } from '@yav/core';

/** One line of a stock move or of an inventory, in a few words. */
export const displayLine = (line?: Partial<ServerRecord> | null): string =>
  line?.productName ?? line?.product?.fullName ?? '';
