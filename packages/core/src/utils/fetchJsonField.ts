/**
 * The value at a dotted path. Replies carry some related fields flat, under their whole path as a
 * name: that one wins over the nested form.
 */
export function fetchJsonField(record: any, path?: string | null): any {
  if (record == null) return undefined;
  if (path == null) return record;

  const cleanPath = path.replaceAll('?', '');
  const flatValue = record[cleanPath];
  const firstPoint = cleanPath.indexOf('.');
  if (flatValue != null || firstPoint < 0) return flatValue;
  return fetchJsonField(record[cleanPath.slice(0, firstPoint)], cleanPath.slice(firstPoint + 1));
}
