export type Ordered = { order?: number | null };

/**
 * Sorts entries by `order`. An entry without one takes ten times its place in the list, so that a
 * caller can slot an entry between two others with an order such as 5 or 15.
 */
export function sortByOrder<Entry extends Ordered>(
  list: readonly Entry[] | null | undefined,
): (Entry & { order: number })[] {
  if (!Array.isArray(list)) {
    return [];
  }

  return list
    .map((entry: Entry, index) => ({ ...entry, order: entry?.order ?? index * 10 }))
    .sort((a, b) => a.order - b.order);
}
