import { useConfig } from '@yav/ui';
import { useLayoutEffect } from 'react';
import { useIsFocused } from './useIsFocused';

let blockers = 0;

/**
 * Nobody can touch the app while `isBlocked` and the caller's screen is in front: who has left it by
 * the phone's back button is free. Where several block the app, it is released when the last one lets
 * go.
 */
export function useBlockedApp(isBlocked: boolean) {
  const { setActivityIndicator } = useConfig();
  const isFocused = useIsFocused();
  const isHolding = isBlocked && isFocused;

  // A layout effect: a menu that was left runs the clean-up of no other kind.
  useLayoutEffect(() => {
    if (!isHolding) return;
    blockers += 1;
    setActivityIndicator(true);
    return () => {
      blockers -= 1;
      if (blockers === 0) setActivityIndicator(false);
    };
  }, [isHolding, setActivityIndicator]);
}
