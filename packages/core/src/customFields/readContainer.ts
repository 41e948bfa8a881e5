import { isPlainObject } from '../values/records';

/** The values in a container field's JSON text; none where it holds no valid one. */
export function readContainer(text: unknown): Record<string, any> {
  if (typeof text !== 'string') return {};
  try {
    const values = JSON.parse(text);
    return isPlainObject(values) ? values : {};
  } catch {
    return {};
  }
}
