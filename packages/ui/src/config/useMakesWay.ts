import { type RefObject, useEffect, useState } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { isViewWithin, type NativeView } from '../platform/touchedView';

/** What has to be free above the keyboard for it to stay: the band first goes, then the buttons. */
const ROOM = { band: 450, foot: 300 };

/**
 * On a low phone the keyboard leaves the band and the buttons of a screen, but not the field between
 * them: true while the view has to make way for it. One that holds the field itself stays.
 */
export function useMakesWay(viewRef: RefObject<NativeView | null>, place: keyof typeof ROOM) {
  const [makesWay, setMakesWay] = useState(false);

  useEffect(() => {
    // It may have been closed while the screen rested.
    if (!Keyboard.isVisible()) setMakesWay(false);
    const opening = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const field = TextInput.State.currentlyFocusedInput();
      const view = viewRef.current;
      const holdsField = field != null && view != null && isViewWithin(view, field);
      setMakesWay(endCoordinates.screenY < ROOM[place] && !holdsField);
    });
    const closing = Keyboard.addListener('keyboardDidHide', () => setMakesWay(false));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, [viewRef, place]);

  return makesWay;
}
