import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the foreground again. */
export function useAppReturn(onReturn: () => void) {
  const callback = useRef(onReturn);
  useEffect(() => {
    callback.current = onReturn;
  });

  useEffect(() => {
    let state = AppState.currentState;
    const subscription = AppState.addEventListener('change', (newState) => {
      const wasAway = state === 'inactive' || state === 'background';
      state = newState;
      if (wasAway && newState === 'active') callback.current();
    });
    return () => subscription.remove();
  }, []);
}
