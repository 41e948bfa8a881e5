type Item = any;

export function indexOfElement(
  list: Item[] | null | undefined,
  element: Item,
  fieldName: string,
): number | undefined {
  return list?.findIndex((item) => item?.[fieldName] === element?.[fieldName]);
}
