/*
 * Holds the core's own field schemas, search lists and sort lists, which mergeModuleModels takes
 * as the starting value before it adds those of the modules. The permission searches name two of
 * these keys as their fieldKey.
 */
import { schemaContructor as schema } from '../server/schemaContructor';

/**
 * The entries for permissions have to cover what formatPermissions reads, the object and the four
 * flags: a flag that doesn't arrive counts as false there.
 */
export const core_modelAPI = {
  core_mobileMenu: schema.object({
    name: schema.string(),
    technicalName: schema.string(),
    authorizedRoles: schema.array().of(schema.subObject()),
  }),
  core_metaFile: schema.object({
    fileName: schema.string(),
    createdOn: schema.string(),
  }),
  core_printTemplate: schema.object({
    name: schema.string(),
  }),
  core_user: schema.object({
    fullName: schema.string(),
  }),
  core_permissions: schema.object({
    name: schema.string(),
    object: schema.string(),
    canRead: schema.boolean(),
    canWrite: schema.boolean(),
    canCreate: schema.boolean(),
    canRemove: schema.boolean(),
  }),
  core_metaPermissionRule: schema.object({
    field: schema.string(),
    canRead: schema.boolean(),
    canWrite: schema.boolean(),
    metaPermission: schema
      .subObject()
      .concat(schema.object({ name: schema.string(), object: schema.string() })),
  }),
  core_module: schema.object({
    moduleVersion: schema.string(),
    name: schema.string(),
  }),
};

export const core_searchFields = {
  core_user: ['fullName'],
  core_printTemplate: ['name'],
};

export const core_sortFields = {
  core_user: ['fullName'],
};
