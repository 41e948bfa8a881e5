import { useLayoutEffect } from 'react';
import { ScreenSet, useIsScreenIn } from '../store/ScreenSet';
import { useScreenKey } from '../store/useScreenKey';

const waiting = new ScreenSet();

/**
 * Says whether a screen has no record yet, as it waits for it or fills in a new one. Until then the
 * store may hold another one, and what the header offers would be done to that one.
 */
export function useAwaitedRecord(isAwaited: boolean) {
  const key = useScreenKey();
  useLayoutEffect(() => (isAwaited ? waiting.add(key) : undefined), [isAwaited, key]);
}

/** The screen that the caller belongs to waits for its record. */
export const useIsRecordAwaited = () => useIsScreenIn(waiting);
