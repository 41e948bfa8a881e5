import { isDate } from './isDate';
import { toDate } from './toDate';

/** The item with the earliest date after now. */
export function getNextItem<Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null {
  if (!Array.isArray(list)) return null;

  const timeOf = (item: Item) => toDate(item[dateField]).getTime();
  const now = Date.now();
  return list
    .filter((item) => isDate(item[dateField]) && timeOf(item) > now)
    .reduce<Item | null>(
      (next, item) => (next === null || timeOf(item) < timeOf(next) ? item : next),
      null,
    );
}
