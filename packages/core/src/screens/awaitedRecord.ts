import { useLayoutEffect, useSyncExternalStore } from 'react';
import { Subscribers } from '../values/Subscribers';
import { useIsFocused } from './useIsFocused';

let waitingScreens = 0;
const changes = new Subscribers<void>();

function count(change: number) {
  waitingScreens += change;
  changes.notify();
}

/**
 * Says whether a screen waits for its record. Until then the store may hold another one, and what
 * the header offers would be done to that one.
 */
export function useAwaitedRecord(isAwaited: boolean) {
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (!isAwaited || !isFocused) return;
    count(1);
    return () => count(-1);
  }, [isAwaited, isFocused]);
}

const subscribe = (onChange: () => void) => changes.add(onChange);

/** The screen in front waits for its record. */
export const useIsRecordAwaited = () => useSyncExternalStore(subscribe, () => waitingScreens > 0);
