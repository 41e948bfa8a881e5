import { useIsFocused } from '@yav/core';
import { useEffect } from 'react';

/** Reads when the screen comes to the front, and when `read`, which keeps its identity, changes. */
export function useReadInFront(read: () => void) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) read();
  }, [isFocused, read]);
}
