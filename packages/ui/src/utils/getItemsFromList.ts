type Item = any;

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
