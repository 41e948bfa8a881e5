import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import { useIsFocused } from './useIsFocused';

/** Reads when the screen comes to the front, and when `read`, which keeps its identity, changes. */
export function useReadInFront(read: () => unknown) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) afterFrame(read);
  }, [isFocused, read]);
}
