type Item = any;

const hasValue = (own: unknown, wanted: unknown) =>
  own === wanted || (own != null && typeof own !== typeof wanted && String(own) === String(wanted));

/** The first item whose field has the value; a number and its text count as equal. */
export function getFromList<T = Item>(
  list: T[] | null | undefined,
  fieldName: string,
  value: unknown,
): T | undefined {
  if (value == null || value === '') {
    return undefined;
  }
  return list?.find((item) => hasValue((item as Item)?.[fieldName], value));
}
