/*
 * Runs the given functions every five minutes, for the first time after a full interval. Callers
 * must keep the array stable: a new one restarts the wait.
 */
import { useEffect } from 'react';
import { runSafely } from '../values/failures';

const INTERVAL_MS = 300_000;

export function useBackgroundFunction(functions: (() => unknown)[]): void {
  useEffect(() => {
    if (functions.length === 0) return;
    const timer = setInterval(() => {
      for (const run of functions) void runSafely(() => run());
    }, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [functions]);
}
