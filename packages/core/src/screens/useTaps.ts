import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import type { TapCounter, TapTarget } from '../store/TapCounter';
import { useNoteWriting } from '../store/writingScreens';
import { useNavigation } from './useNavigation';

/**
 * For a card whose buttons count: `count` is what was tapped and the record doesn't hold yet. Taps
 * are sent at once when the user leaves the screen or the app, and before the record opens:
 * `openAfterTaps` opens it once they have arrived, unless the user has gone elsewhere meanwhile.
 */
export function useTaps<Completed>(
  counter: TapCounter,
  id: number,
  target: TapTarget<Completed>,
): {
  count: number;
  tap: (change: number) => void;
  openAfterTaps: (open?: () => void) => Promise<void>;
} {
  const navigation = useNavigation();
  const count = useSyncExternalStore(counter.register, () => counter.getCount(id, target.version));
  useEffect(() => counter.renew(id, target));

  const noteWriting = useNoteWriting();
  useEffect(() => {
    const send = () => {
      const end = counter.isAtWork(id) ? noteWriting() : undefined;
      void counter.send(id).then(
        (areAllDone) => end?.(!areAllDone),
        () => end?.(true),
      );
    };
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') send();
    });
    // The screen may stay open behind the one that follows.
    const stopWatching = navigation.addListener('blur', send);
    return () => {
      subscription.remove();
      stopWatching();
      send();
    };
  }, [counter, id, navigation, noteWriting]);

  return {
    count,
    tap: (change) => counter.add(id, change, target),
    openAfterTaps: async (open) => {
      await counter.send(id);
      if (navigation.isFocused()) open?.();
    },
  };
}
