import { useCallback, useLayoutEffect, useRef } from 'react';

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
