import { useStableCallback } from '@yav/ui';
import { useEffect, useRef } from 'react';
import { useIsFocused } from './useIsFocused';

/** Runs when the user comes back to the screen, not when it opens. */
export function useReturnEffect(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const handleReturn = useStableCallback(onReturn);

  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) handleReturn();
  }, [isFocused, handleReturn]);
}
