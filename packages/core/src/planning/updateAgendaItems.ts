import type { LooseRecord } from '../values/records';

type SearchDates = { fromDate?: string; toDate?: string; fieldName?: string };

type Item = { id?: number | string };

/**
 * Puts fresh records at the head of a list, in the place of their older copies. With search dates,
 * old records between them go first: the fresh ones answer for that time.
 */
export function updateAgendaItems<T extends Item>(
  items: T[],
  newItems?: (T | null | undefined)[] | null,
  { searchDates }: { searchDates?: SearchDates } = {},
): T[] {
  const fresh = (Array.isArray(newItems) ? newItems : []).filter((item): item is T => item != null);
  if (fresh.length === 0 && !searchDates) return items;

  const { fromDate, toDate, fieldName } = searchDates ?? {};
  const kept =
    fromDate && toDate && fieldName
      ? items.filter((item) => {
          const date = (item as LooseRecord)[fieldName];
          return date <= fromDate || date >= toDate;
        })
      : items;

  const byId = new Map<Item['id'], T>();
  for (const item of [...fresh, ...kept]) {
    if (!byId.has(item.id)) byId.set(item.id, item);
  }
  return [...byId.values()];
}
