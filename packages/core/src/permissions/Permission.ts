/** The rights on the records of one server model; a missing flag counts as false. */
export type Permission = {
  canRead?: boolean;
  canWrite?: boolean;
  canCreate?: boolean;
  canRemove?: boolean;
};

export type FieldPermissionRule = {
  fieldName: string;
  perms: Pick<Permission, 'canRead' | 'canWrite'>;
};

/** What a screen does with a model's records. */
export type ModelAccess = {
  hidden: boolean;
  readonly: boolean;
  canCreate: boolean;
  canDelete: boolean;
};

export type ModelsPermissions = Record<string, Permission>;
export type FieldsPermissions = Record<string, FieldPermissionRule[]>;

/** Ends the name of a permission that covers all models below a package. */
export const GLOBAL_MARKER = '.*';

export const DEFAULT_APPROVED_PERMISSION: Permission = {
  canCreate: true,
  canRead: true,
  canRemove: true,
  canWrite: true,
};

export const DEFAULT_DENIED_PERMISSION: Permission = {
  canCreate: false,
  canRead: false,
  canRemove: false,
  canWrite: false,
};
