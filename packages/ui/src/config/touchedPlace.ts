import type { NativeView, Place } from '../platform/touchedView';

let touchedPlace: Place | undefined;

/** Where the view stood that the user touched last: a press may draw another in its place. */
export const getTouchedPlace = () => touchedPlace;

export function keepTouchedPlace(touched: NativeView) {
  touchedPlace = touched.getBoundingClientRect?.();
}
