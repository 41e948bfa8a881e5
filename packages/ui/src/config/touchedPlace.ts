import type { NativeView, Place } from '../platform/touchedView';

/**
 * Within this time after a touch, another one in the same place may be that of an impatient user, and
 * mean what stood there before.
 */
export const DOUBLE_TAP_MS = 850;

let touchedPlace: Place | undefined;
let touchedAt = 0;
let tapSeries = 0;

/** Where the view stood that the user touched last: a press may draw another in its place. */
export const getTouchedPlace = () => touchedPlace;

/** When the user has touched the screen last. */
export const getTouchTime = () => touchedAt;

/** How long the last touch may still have an impatient one after it; nothing is left of old ones. */
export const getRestOfTaps = () => DOUBLE_TAP_MS - (Date.now() - touchedAt);

/** The same for all taps of an impatient user; undefined where something was pressed without a touch. */
export const getTapSeries = () => (getRestOfTaps() > 0 ? tapSeries : undefined);

/** Whether the places share a height. */
export const isSamePlace = (first?: Place, second?: Place) =>
  first !== undefined &&
  second !== undefined &&
  first.top < second.bottom &&
  second.top < first.bottom;

export function keepTouchedPlace(touched: NativeView) {
  const place = touched.getBoundingClientRect?.();
  if (getRestOfTaps() <= 0 || !isSamePlace(place, touchedPlace)) tapSeries += 1;
  touchedAt = Date.now();
  touchedPlace = place;
}
