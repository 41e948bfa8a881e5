import { getTouchTime } from '@yav/ui';

/** A press begins its write at once, or after a field has lost the focus. */
const PRESS_MS = 1000;

let underWay = 0;
let endedAt = 0;

/** Notes a write, if a press has started it and not a scan; what it gives notes its end. */
export function noteSave(): () => void {
  if (Date.now() - getTouchTime() > PRESS_MS) return () => {};
  underWay += 1;
  return () => {
    underWay -= 1;
    endedAt = Date.now();
  };
}

/** Whether the last write that a press has started ended less than `time` ago, or is under way. */
export const isSavedWithin = (time: number) => underWay > 0 || Date.now() - endedAt < time;
