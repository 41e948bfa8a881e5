type Item = any;

const hasValue = (own: unknown, wanted: unknown) =>
  own === wanted || (own != null && typeof own !== typeof wanted && String(own) === String(wanted));

/** The first item whose field has the value; a number and its text count as equal. */
export function getFromList<T = Item>(
  list: T[] | null | undefined,
  fieldName: string,
  value: unknown,
): T | undefined {
  if (value == null || value === '') {
    return undefined;
  }
  return list?.find((item) => hasValue((item as Item)?.[fieldName], value));
}

export function getItemsFromList<T = Item>(
  list: T[] | null | undefined,
  fieldName: string,
  wantedItems: Item[] | null | undefined,
): T[] {
  return (list ?? []).flatMap((item) =>
    (wantedItems ?? [])
      .filter((wanted) => wanted?.[fieldName] === (item as Item)?.[fieldName])
      .map(() => item),
  );
}

export function indexOfElement(
  list: Item[] | null | undefined,
  element: Item,
  fieldName: string,
): number | undefined {
  return list?.findIndex((item) => item?.[fieldName] === element?.[fieldName]);
}

/** Puts the new element in the place of the old one, in the list itself. */
export function replace<L extends Item[] | null | undefined>(
  list: L,
  element: Item,
  newElement: Item,
  fieldName: string,
): L {
  const index = indexOfElement(list, element, fieldName);
  if (list != null && index != null && index >= 0) {
    list[index] = newElement;
  }
  return list;
}
