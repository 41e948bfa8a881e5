/**
 * Keeps items with at least one sub-list element whose field strictly equals the value; an empty
 * text returns the list itself.
 */
export const filterListContain = <Item extends Record<string, any>>(
  list: Item[],
  subListField: string,
  fieldName: string,
  value: unknown,
): Item[] =>
  value === ''
    ? list
    : list.filter((item) =>
        item[subListField].some((element: any) => element?.[fieldName] === value),
      );
