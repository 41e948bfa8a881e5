/*
 * setMilliseconds returns the changed time as a number, which getDateZonesISOString takes
 * directly.
 */
import { getDateZonesISOString } from './getDateZonesISOString';

export const getNowDateZonesISOString = (): string =>
  getDateZonesISOString(new Date().setMilliseconds(0));
