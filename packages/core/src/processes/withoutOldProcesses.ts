/*
 * Drops records whose start lies more than a calendar month back and sorts the rest; without a
 * start a record counts from the epoch and is dropped.
 */
import type { ProcessItem } from './ProcessItem';

const startOf = ({ startedDate }: ProcessItem) => new Date(startedDate ?? 0);

function isOld(record: ProcessItem, now: Date) {
  const monthLater = startOf(record);
  monthLater.setMonth(monthLater.getMonth() + 1);
  return monthLater < now;
}

/** The processes of the last month, newest first. */
export function withoutOldProcesses(list: ProcessItem[]): ProcessItem[] {
  const now = new Date();
  return [...list]
    .sort((left, right) => startOf(right).getTime() - startOf(left).getTime())
    .filter((record) => !isOld(record, now));
}
