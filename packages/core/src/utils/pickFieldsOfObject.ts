/*
 * Builds a smaller record that keeps id and version besides the requested fields.
 */
import type { ServerRecord } from '../server/ServerRecord';
import { fetchJsonField } from './fetchJsonField';

export function pickFieldsOfObject(record: ServerRecord, fieldNames: string[]): ServerRecord {
  const picked: ServerRecord = { id: record?.id, version: record?.version };
  // A dotted path becomes one flat name, which fetchJsonField can read again.
  for (const name of fieldNames ?? []) picked[name] = fetchJsonField(record, name);
  return picked;
}
