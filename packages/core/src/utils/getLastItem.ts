import { isDate } from './isDate';
import { toDate } from './toDate';

/** The item with the latest date before now. */
export function getLastItem<Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null {
  if (!Array.isArray(list)) return null;

  const timeOf = (item: Item) => toDate(item[dateField]).getTime();
  const now = Date.now();
  return list
    .filter((item) => isDate(item[dateField]) && timeOf(item) < now)
    .reduce<Item | null>(
      (last, item) => (last === null || timeOf(item) > timeOf(last) ? item : last),
      null,
    );
}
