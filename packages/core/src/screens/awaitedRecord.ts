import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useSyncExternalStore } from 'react';
import { Subscribers } from '../values/Subscribers';

/** The keys of the screens that wait, each as often as it waits. */
const waiting: (string | undefined)[] = [];
const changes = new Subscribers<void>();

const useScreenKey = () => useContext(NavigationRouteContext)?.key;

/**
 * Says whether a screen waits for its record. Until then the store may hold another one, and what
 * the header offers would be done to that one.
 */
export function useAwaitedRecord(isAwaited: boolean) {
  const key = useScreenKey();
  useLayoutEffect(() => {
    if (!isAwaited) return;
    waiting.push(key);
    changes.notify();
    return () => {
      waiting.splice(waiting.indexOf(key), 1);
      changes.notify();
    };
  }, [isAwaited, key]);
}

const subscribe = (onChange: () => void) => changes.add(onChange);

/** The screen that the caller belongs to waits for its record. */
export function useIsRecordAwaited() {
  const key = useScreenKey();
  return useSyncExternalStore(subscribe, () => waiting.includes(key));
}
