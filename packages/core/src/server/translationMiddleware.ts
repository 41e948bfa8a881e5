import { isPlainObject } from '../values/records';

const TRANSLATED = '$t:';

function translateValue(value: any, done: Map<object, object>): any {
  if (Array.isArray(value)) return value.map((element) => translateValue(element, done));
  if (!isPlainObject(value)) return value;

  const known = done.get(value);
  if (known) return known;

  const result: Record<string, any> = {};
  done.set(value, result);
  const translatedKeys = new Set<string>();
  for (const [key, entry] of Object.entries(value)) {
    if (key.startsWith(TRANSLATED)) {
      const name = key.slice(TRANSLATED.length);
      translatedKeys.add(name);
      result[name] = entry;
    } else if (!translatedKeys.has(key)) {
      result[key] = translateValue(entry, done);
    }
  }
  return result;
}

/** Puts the server's translated values in the place of the plain ones. */
export function translationMiddleware<T extends { data?: any }>(reply: T): T {
  if (reply?.data?.data) reply.data.data = translateValue(reply.data.data, new Map());
  return reply;
}
