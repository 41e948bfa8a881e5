import { useStableCallback } from '@yav/ui';
import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the foreground again. */
export function useAppReturn(onReturn: () => void) {
  const handleReturn = useStableCallback(onReturn);

  useEffect(() => {
    let state = AppState.currentState;
    const subscription = AppState.addEventListener('change', (newState) => {
      const wasAway = state === 'inactive' || state === 'background';
      state = newState;
      if (wasAway && newState === 'active') handleReturn();
    });
    return () => subscription.remove();
  }, [handleReturn]);
}
