import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { hasSameItems } from './lists';

/** A function that keeps its identity for good and always runs the latest version of `callback`. */
export function useStableCallback<A extends unknown[], R>(
  callback: ((...args: A) => R) | null | undefined,
): (...args: A) => R | undefined {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: A) => latest.current?.(...args), []);
}

/**
 * A state that starts as `read()` and becomes `read()` again each time one of the `sources`
 * changes. It is reset while drawing, so the old value is never shown with the new sources.
 */
export function useFollowingState<T>(
  sources: readonly unknown[],
  read: () => T,
): [T, (value: T) => void] {
  const [state, setState] = useState(() => ({ sources, value: read() }));
  let current = state;
  if (sources.some((source, index) => !Object.is(source, state.sources[index]))) {
    current = { sources, value: read() };
    setState(current);
  }
  return [current.value, (value) => setState({ sources, value })];
}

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
