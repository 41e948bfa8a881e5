/** A copy of plain data that shares nothing with it. What JSON can't hold is dropped. */
export function deepCopy<T>(value: T): T {
  return value === undefined ? value : JSON.parse(JSON.stringify(value));
}

/** The field of a record whose type doesn't name it. */
export const getField = (record: unknown, name: string): unknown =>
  (record as Record<string, unknown> | null | undefined)?.[name];

const hasValue = (own: unknown, wanted: unknown) =>
  own === wanted || (own != null && typeof own !== typeof wanted && String(own) === String(wanted));

/** The first item whose field has the value; a number and its text count as equal. */
export function getFromList<T>(
  list: T[] | null | undefined,
  fieldName: string,
  value: unknown,
): T | undefined {
  if (value == null || value === '') {
    return undefined;
  }
  return list?.find((item) => hasValue(getField(item, fieldName), value));
}

export function getItemsFromList<T>(
  list: T[] | null | undefined,
  fieldName: string,
  wantedItems: unknown[] | null | undefined,
): T[] {
  return (list ?? []).flatMap((item) =>
    (wantedItems ?? [])
      .filter((wanted) => getField(wanted, fieldName) === getField(item, fieldName))
      .map(() => item),
  );
}

export function indexOfElement(
  list: unknown[] | null | undefined,
  element: unknown,
  fieldName: string,
): number | undefined {
  return list?.findIndex((item) => getField(item, fieldName) === getField(element, fieldName));
}

/** Puts the new element in the place of the old one, in the list itself. */
export function replace<L extends unknown[] | null | undefined>(
  list: L,
  element: unknown,
  newElement: unknown,
  fieldName: string,
): L {
  const index = indexOfElement(list, element, fieldName);
  if (list != null && index != null && index >= 0) {
    list[index] = newElement;
  }
  return list;
}

/** Whether two lists hold the very same items in the same order, whatever list holds them. */
export function hasSameItems(one: unknown, other: unknown): boolean {
  if (one === other) {
    return true;
  }
  return (
    Array.isArray(one) &&
    Array.isArray(other) &&
    one.length === other.length &&
    one.every((item, index) => item === other[index])
  );
}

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
