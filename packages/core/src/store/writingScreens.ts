import { NavigationContext } from '@react-navigation/native';
import { getTouchTime } from '@yav/ui';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { ScreenSet, useIsScreenIn } from './ScreenSet';
import { useScreenKey } from './useScreenKey';

/** On them, or in front of them, the user has changed something that the server hasn't answered yet. */
export const writingScreens = new ScreenSet();

/** Of changes during which the user has gone on tapping. */
let unseenRefusals = 0;

/**
 * Notes a change of the user until the function that it gives is called, with whether the server hasn't
 * taken it. He may go back before: on the caller's screen and on those behind it, what ends a record
 * (`useSaveAndLeave`) rests meanwhile.
 */
export function useNoteWriting(): () => (isLost: boolean) => void {
  const screenKey = useScreenKey();
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    const stack = (navigation?.getState()?.routes ?? []).map(({ key }) => key);
    // Once left, the caller's own is gone from there: all others were behind it.
    const place = stack.indexOf(screenKey ?? '');
    const end = writingScreens.add(screenKey, ...(place < 0 ? stack : stack.slice(0, place)));
    const pressedAt = getTouchTime();
    return (isLost) => {
      // Whoever has touched nothing since has no further tap under way, and may press again at once.
      if (isLost && getTouchTime() !== pressedAt) unseenRefusals += 1;
      end();
    };
  }, [screenKey, navigation]);
}

/**
 * Whether something that the user has changed is under way on the caller's screen, or on one that was
 * opened from it.
 */
export const useIsWriting = () => useIsScreenIn(writingScreens);

/** Another number once the server hasn't taken a change, which a tapping user may not have seen yet. */
export const useUnseenRefusals = () =>
  useSyncExternalStore(writingScreens.register, () => unseenRefusals);
