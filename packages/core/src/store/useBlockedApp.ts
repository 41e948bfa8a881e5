import { useConfig } from '@yav/ui';
import { useEffect } from 'react';

let blockers = 0;

/**
 * Nobody can touch the app while `isBlocked`. It is released when that ends, and also when the
 * caller goes away; where several block it, when the last one lets go.
 */
export function useBlockedApp(isBlocked: boolean) {
  const { setActivityIndicator } = useConfig();

  useEffect(() => {
    if (!isBlocked) return;
    blockers += 1;
    setActivityIndicator(true);
    return () => {
      blockers -= 1;
      if (blockers === 0) setActivityIndicator(false);
    };
  }, [isBlocked, setActivityIndicator]);
}
