/*
 * Gives an order's reference, or an empty string without one.
 */
import type { LooseRecord } from '@yav/core';

export const displayManufOrderSeq = (order: LooseRecord | null | undefined): string =>
  order?.manufOrderSeq ?? '';
