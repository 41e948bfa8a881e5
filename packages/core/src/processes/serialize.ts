import { failureToJson } from '../values/failures';
import type { ProcessItem } from './ProcessItem';

/** Stored without what authenticates a request; what has no JSON form is stored as null. */
function toStoredResponse(response: unknown): unknown {
  try {
    return JSON.parse(failureToJson(response));
  } catch {
    return null;
  }
}

export const serialize = (list?: ProcessItem[] | null): string =>
  JSON.stringify(
    (list ?? []).map((item) =>
      JSON.stringify({ ...item, response: toStoredResponse(item.response) }),
    ),
  );

export function deserialize(value: unknown): ProcessItem[] {
  if (!Array.isArray(value)) return [];
  try {
    return value.map((text) => JSON.parse(text));
  } catch (error) {
    console.error('Deserialization error:', error);
    return [];
  }
}
