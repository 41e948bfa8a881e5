import { useState } from 'react';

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
