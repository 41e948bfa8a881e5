/** A copy of plain data that shares nothing with it. What JSON can't hold is dropped. */
export function deepCopy<T>(value: T): T {
  return value === undefined ? value : JSON.parse(JSON.stringify(value));
}
