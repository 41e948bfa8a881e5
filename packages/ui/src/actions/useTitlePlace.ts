/*
 * Decides on which side of an open panel its titles go and how wide they may be. Each opening, and
 * each change of the window's width while open, measures the panel and stores the result as state.
 * Until the first measurement arrives, the usual place is returned.
 */
import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getTextScale } from '../utils/textScale';
import { MIN_ACTION_BUTTON_WIDTH } from './floatingButtonSizes';

export type TitlePlace = { side: 'left' | 'right'; width: number };

const USUAL_PLACE: TitlePlace = { side: 'left', width: MIN_ACTION_BUTTON_WIDTH };

/** Where the titles of an open panel can be read: to its left, unless that is out of the window. */
export function useTitlePlace(
  panelRef: RefObject<ComponentRef<typeof View> | null>,
  isOpen: boolean,
): TitlePlace {
  const window = useWindowDimensions();
  const [place, setPlace] = useState(USUAL_PLACE);

  useEffect(() => {
    // Closing keeps the last place, so the next opening starts from it until it is measured again.
    if (!isOpen) {
      return;
    }
    panelRef.current?.measureInWindow((left, _top, panelWidth) => {
      const right = window.width - left - panelWidth;
      // The right side wins only when the left is too narrow and the right is wider. In a 400 wide
      // window, a 60 wide panel at 20 leaves 320 on the right, so the titles go there; at 180 it
      // leaves 160, so they stay left.
      const isOnRight = left < MIN_ACTION_BUTTON_WIDTH && right > left;
      const room = isOnRight ? right : left;
      // Larger letters get more width, but never more than the room on the chosen side.
      setPlace({
        side: isOnRight ? 'right' : 'left',
        width: Math.min(MIN_ACTION_BUTTON_WIDTH * getTextScale(), room),
      });
    });
  }, [panelRef, isOpen, window.width]);

  return place;
}
