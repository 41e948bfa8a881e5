/*
 * Folds the models of one module into those gathered so far, as the step of a reduce over the
 * module list. The kinds follow different rules: object fields are joined key by key, sort lists
 * are replaced, search lists are appended to, and selection types go through addModuleTypeObjects.
 * A step builds new objects instead of changing the ones it gets, so the starting value can be
 * used for another merge.
 */
import { type ObjectFieldSchema, schemaContructor } from '../server/schemaContructor';
import { addModuleTypeObjects } from './addModuleTypeObjects';
import type { Module, ModuleModels } from './Module';

type ObjectFields = Record<string, ObjectFieldSchema>;
type FieldLists = Record<string, string[]>;

export type MergedModels = Required<
  Pick<ModuleModels, 'objectFields' | 'sortFields' | 'searchFields' | 'typeObjects'>
>;

const identityFields = schemaContructor.object({
  id: schemaContructor.number(),
  version: schemaContructor.number(),
  attrs: schemaContructor.mixed(),
});

export function addModuleObjectFields(objectFields: ObjectFields, added: ObjectFields) {
  const merged = { ...objectFields };
  for (const [key, schema] of Object.entries(added)) {
    // A new key starts from id, version and attrs. A key that is already there is extended as it
    // is, without gaining them.
    merged[key] = (merged[key] ?? identityFields).concat(schema);
  }
  return merged;
}

/**
 * Replaced whole: ['name'] followed by ['-id'] leaves ['-id'], since an order made of two lists
 * would mix priorities.
 */
export const addModuleSortFields = (sortFields: FieldLists, added: FieldLists): FieldLists => ({
  ...sortFields,
  ...added,
});

export function addModuleSearchFields(searchFields: FieldLists, added: FieldLists): FieldLists {
  const merged = { ...searchFields };
  for (const [key, names] of Object.entries(added)) {
    merged[key] = [...(merged[key] ?? []), ...names];
  }
  return merged;
}

export function addModuleModels(merged: MergedModels, { models }: Module): MergedModels {
  return {
    objectFields: addModuleObjectFields(merged.objectFields, models?.objectFields ?? {}),
    sortFields: addModuleSortFields(merged.sortFields, models?.sortFields ?? {}),
    searchFields: addModuleSearchFields(merged.searchFields, models?.searchFields ?? {}),
    typeObjects: addModuleTypeObjects(merged.typeObjects, models?.typeObjects ?? []),
  };
}
