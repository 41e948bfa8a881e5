import { isPlainObject } from './isPlainObject';

/** True for nothing and for a record without fields; an empty list or text is a value. */
export const isEmpty = (value: unknown): boolean =>
  value == null || (isPlainObject(value) && Object.keys(value).length === 0);
