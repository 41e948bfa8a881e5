/*
 * isDate accepts only a time after the ten characters of a day, so length decides.
 */
import { isDate } from './isDate';

const DATE_ALONE_LENGTH = 10;

export const isDateTime = (value: unknown): value is string =>
  isDate(value) && value.length > DATE_ALONE_LENGTH;
