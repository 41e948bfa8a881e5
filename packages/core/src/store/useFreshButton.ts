import { getTouchTime } from '@yav/ui';
import { useEffect, useState } from 'react';

/** Within this time after a touch, the next one is the second of a double tap. */
const DOUBLE_TAP_MS = 400;
/** A press begins its write at once, or after a field has lost the focus. */
const PRESS_MS = 1000;
/** To see that a button has become another one. */
const LOOK_MS = 600;

let savesUnderWay = 0;
let savedAt = 0;

const getTimeSinceTouch = () => Date.now() - getTouchTime();

/** Notes a write, if a press has started it and not a scan; what it gives notes its end. */
export function noteSave(): () => void {
  if (getTimeSinceTouch() > PRESS_MS) return () => {};
  savesUnderWay += 1;
  return () => {
    savesUnderWay -= 1;
    savedAt = Date.now();
  };
}

const getRestOfTaps = () => DOUBLE_TAP_MS - getTimeSinceTouch();

function getRest(): number {
  const isAfterSave = savesUnderWay > 0 || Date.now() - savedAt < LOOK_MS;
  return isAfterSave ? LOOK_MS : getRestOfTaps();
}

/**
 * True for a moment when a button that writes has just appeared, or come to mean something else, in
 * answer to a press: "Send" becomes "Validate" under the finger, and the second press of an impatient
 * user was meant for "Send". It is to be disabled for that long.
 */
export function useFreshButton(meaning: unknown): boolean {
  const [shown, setShown] = useState(() => ({ meaning, rest: getRest() }));
  if (shown.meaning !== meaning) setShown({ meaning, rest: getRest() });

  useEffect(() => {
    if (shown.rest <= 0) return;
    // Who goes on tapping hasn't looked yet.
    const end = () => setShown({ meaning: shown.meaning, rest: getRestOfTaps() });
    const timer = setTimeout(end, shown.rest);
    return () => clearTimeout(timer);
  }, [shown]);

  return shown.rest > 0;
}
