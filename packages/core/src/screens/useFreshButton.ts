import { getRestOfTaps, getTouchedPoint, isSamePoint } from '@yav/ui';
import { useEffect, useState } from 'react';
import { isSavedWithin } from '../store/pressedSaves';
import { useUnseenRefusals } from '../store/writingScreens';
import { useIsFocused } from './useIsFocused';

/** To see that a button has become another one. */
const LOOK_MS = 600;

const getRest = () => Math.max(getRestOfTaps(), isSavedWithin(LOOK_MS) ? LOOK_MS : 0);

const getAppearance = (meaning: unknown, isFocused: boolean, refusals: number) => ({
  meaning,
  isFocused,
  refusals,
  point: getTouchedPoint(),
  rest: isFocused ? getRest() : 0,
});

/**
 * True for a moment when a button that writes has just come under the finger: it has appeared, has come
 * to mean something else ("Send" becomes "Validate"), or its screen has come back to the front. The
 * second tap of an impatient user was meant for what stood there before. So are taps on "Realize" while a
 * change is under way that is then refused. It is to be disabled for that long.
 */
export function useFreshButton(meaning: unknown): boolean {
  const isFocused = useIsFocused();
  const refusals = useUnseenRefusals();
  const [shown, setShown] = useState(() => getAppearance(meaning, isFocused, refusals));
  const isSame =
    shown.meaning === meaning && shown.isFocused === isFocused && shown.refusals === refusals;
  if (!isSame) setShown(getAppearance(meaning, isFocused, refusals));

  useEffect(() => {
    if (shown.rest <= 0) return;
    const end = () => {
      // Who goes on tapping hasn't looked yet, unless he taps elsewhere.
      const isTapping = isSamePoint(shown.point, getTouchedPoint());
      setShown({ ...shown, rest: isTapping ? getRestOfTaps() : 0 });
    };
    const timer = setTimeout(end, shown.rest);
    return () => clearTimeout(timer);
  }, [shown]);

  return shown.rest > 0;
}
