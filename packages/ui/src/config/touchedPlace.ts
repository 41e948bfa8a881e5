import type { NativeView, Place } from '../platform/touchedView';

/**
 * Within this time after a touch, another one in the same place may be the second of an impatient
 * double tap, and mean what stood there before.
 */
export const DOUBLE_TAP_MS = 850;

let touchedPlace: Place | undefined;
let touchedAt = 0;

/** Where the view stood that the user touched last: a press may draw another in its place. */
export const getTouchedPlace = () => touchedPlace;

/** When the user has touched the screen last. */
export const getTouchTime = () => touchedAt;

export function keepTouchedPlace(touched: NativeView) {
  touchedAt = Date.now();
  touchedPlace = touched.getBoundingClientRect?.();
}

/** Whether the places share a height. */
export const isSamePlace = (first?: Place, second?: Place) =>
  first !== undefined &&
  second !== undefined &&
  first.top < second.bottom &&
  second.top < first.bottom;
