import { getClosestItem } from './getClosestItem';

/** The item with the latest date before now. */
export const getLastItem = <Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null => getClosestItem(list, dateField, 'past');
