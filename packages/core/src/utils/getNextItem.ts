import { getClosestItem } from './getClosestItem';

/** The item with the earliest date after now. */
export const getNextItem = <Item extends Record<string, any>>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null => getClosestItem(list, dateField, 'future');
