import type { NativeView, Place } from '../platform/touchedView';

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
