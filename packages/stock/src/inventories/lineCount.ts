import type { InventoryLineRecord } from './InventoryRecord';

type Count = Pick<InventoryLineRecord, 'realQty' | 'currentQty'>;

export const isCounted = ({ realQty }: Count) => realQty != null;

type CountState = 'doneStatus' | 'diffStatus' | 'unDoneStatus';

/** Whether a line was counted, and whether the database was right. */
export function getCountState(line: Count): CountState {
  if (!isCounted(line)) return 'unDoneStatus';
  return Number(line.realQty) === Number(line.currentQty ?? 0) ? 'doneStatus' : 'diffStatus';
}
