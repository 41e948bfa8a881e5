/** Whether two lists hold the very same items in the same order, whatever list holds them. */
export function hasSameItems(one: unknown, other: unknown): boolean {
  if (one === other) {
    return true;
  }
  return (
    Array.isArray(one) &&
    Array.isArray(other) &&
    one.length === other.length &&
    one.every((item, index) => item === other[index])
  );
}
