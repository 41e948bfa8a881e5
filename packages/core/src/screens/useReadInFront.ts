import { useEffect } from 'react';
import { afterFrame } from '../platform/afterFrame';
import { useIsFocused } from './useIsFocused';

/** Reads when the screen comes to the front, and when `read`, which keeps its identity, changes. */
export function useReadInFront(read: () => unknown) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) afterFrame(read);
  }, [isFocused, read]);
}
