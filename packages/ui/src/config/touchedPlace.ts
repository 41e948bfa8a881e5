import type { NativeView, Place, Point } from '../platform/touchedView';

/**
 * Within this time after a touch, another one in the same place may be that of an impatient user, and
 * mean what stood there before.
 */
const DOUBLE_TAP_MS = 850;
/** A finger in a glove doesn't come down twice on the same point. */
const FINGER_WIDTH = 40;

let touchedPlace: Place | undefined;
let touchedPoint: Point | undefined;
let touchedAt = 0;
let tapSeries = 0;

/** Where the view stood that the user touched last: a press may draw another in its place. */
export const getTouchedPlace = () => touchedPlace;

export const getTouchedPoint = () => touchedPoint;

/** When the user has touched the screen last. */
export const getTouchTime = () => touchedAt;

/** How long the last touch may still have an impatient one after it; nothing is left of old ones. */
export const getRestOfTaps = () => DOUBLE_TAP_MS - (Date.now() - touchedAt);

/** The same for all taps of an impatient user; undefined where something was pressed without a touch. */
export const getTapSeries = () => (getRestOfTaps() > 0 ? tapSeries : undefined);

/** Whether both are touches of a finger that stays where it is. */
export const isSamePoint = (first?: Point, second?: Point) =>
  first !== undefined &&
  second !== undefined &&
  Math.hypot(first.x - second.x, first.y - second.y) < FINGER_WIDTH;

export function keepTouch(touched: NativeView, finger?: Point) {
  if (getRestOfTaps() <= 0 || !isSamePoint(finger, touchedPoint)) tapSeries += 1;
  touchedAt = Date.now();
  touchedPoint = finger;
  touchedPlace = touched.getBoundingClientRect?.();
}
