import { isDate } from './isDate';
import { toDate } from './toDate';

/** The item whose date is the nearest on one side of now; of equal dates the first. */
export function getClosestItem<Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  dateField: string,
  side: 'past' | 'future',
): Item | null {
  const now = Date.now();
  let closest: Item | null = null;
  let shortest = Number.POSITIVE_INFINITY;
  for (const item of Array.isArray(list) ? list : []) {
    if (!isDate(item[dateField])) continue;
    const time = toDate(item[dateField]).getTime();
    const distance = side === 'past' ? now - time : time - now;
    if (distance > 0 && distance < shortest) [closest, shortest] = [item, distance];
  }
  return closest;
}
