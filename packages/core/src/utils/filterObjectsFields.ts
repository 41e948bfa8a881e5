/*
 * Reduces each record through pickFieldsOfObject; without field names the same list comes back
 * with its records whole.
 */
import type { ServerRecord } from '../server/ServerRecord';
import { pickFieldsOfObject } from './pickFieldsOfObject';

export const filterObjectsFields = (
  list: ServerRecord[],
  fieldNames?: string[] | null,
): ServerRecord[] =>
  fieldNames?.length ? list?.map((record) => pickFieldsOfObject(record, fieldNames)) : list;
