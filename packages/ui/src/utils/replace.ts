import { indexOfElement } from './indexOfElement';

type Item = any;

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
