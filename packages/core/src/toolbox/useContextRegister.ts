import { useLayoutEffect } from 'react';
import type { ScreenContext } from '../screens/ScreenContext';
import { useIsFocused } from '../screens/useIsFocused';
import { activeScreenProvider } from './activeScreenProvider';

/** Tells the quick actions which records this screen shows, while it has the focus. */
export function useContextRegister(screenContext?: ScreenContext): void {
  const isFocused = useIsFocused();

  // A layout effect: the screen that loses the focus has let go before the stack reports.
  useLayoutEffect(() => {
    if (isFocused) return activeScreenProvider.holdScreenContext(screenContext);
  }, [isFocused, screenContext]);
}
