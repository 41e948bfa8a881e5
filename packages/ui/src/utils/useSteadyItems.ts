import { useState } from 'react';
import { hasSameItems } from './hasSameItems';

type Items<T> = T[] | null | undefined;

/** The first of several equal lists: a list built anew at each render doesn't count as a change. */
export function useSteadyItems<T>(items: Items<T>): Items<T> {
  const [steadyItems, setSteadyItems] = useState(items);
  if (hasSameItems(steadyItems ?? [], items ?? [])) {
    return steadyItems;
  }
  setSteadyItems(items);
  return items;
}
