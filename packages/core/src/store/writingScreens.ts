import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { ScreenSet, useIsScreenIn } from './ScreenSet';
import { useScreenKey } from './useScreenKey';

/** On them, or in front of them, the user has changed something that the server hasn't answered yet. */
export const writingScreens = new ScreenSet();

/**
 * Notes a change of the user until the function that it gives is called. He may go back before: on the
 * caller's screen and on those behind it, what ends a record (`useSaveAndLeave`) rests meanwhile.
 */
export function useNoteWriting(): () => () => void {
  const screenKey = useScreenKey();
  const navigation = useContext(NavigationContext);
  return useCallback(() => {
    const stack = (navigation?.getState()?.routes ?? []).map(({ key }) => key);
    // Once left, the caller's own is gone from there: all others were behind it.
    const place = stack.indexOf(screenKey ?? '');
    return writingScreens.add(screenKey, ...(place < 0 ? stack : stack.slice(0, place)));
  }, [screenKey, navigation]);
}

/**
 * Whether something that the user has changed is under way on the caller's screen, or on one that was
 * opened from it.
 */
export const useIsWriting = () => useIsScreenIn(writingScreens);
