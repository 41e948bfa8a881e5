/*
 * Looks up the rights on a model or a field. The defaults are opposite: an unknown model is
 * denied, a field without a rule is approved.
 */
import {
  DEFAULT_APPROVED_PERMISSION,
  DEFAULT_DENIED_PERMISSION,
  type FieldsPermissions,
  GLOBAL_MARKER,
  type ModelsPermissions,
  type Permission,
} from './Permission';

/** The model's own permission, else that of the widest package around it. */
export function hasPermission(
  permissions: ModelsPermissions | null | undefined,
  modelName: string | null | undefined,
): Permission {
  if (!permissions || !modelName) return DEFAULT_DENIED_PERMISSION;
  // Wins even where it grants less than a package does.
  if (permissions[modelName]) return permissions[modelName];

  const segments = modelName.split('.');
  // For 'com.app.stock.Move' this tries 'com.*', then 'com.app.*', and so on; the first that
  // exists is taken.
  const widest = segments
    .map((_, index) => segments.slice(0, index + 1).join('.') + GLOBAL_MARKER)
    .find((name) => permissions[name]);
  return widest ? permissions[widest] : DEFAULT_DENIED_PERMISSION;
}

/** A field without a rule is free. */
export function hasFieldPermission(
  permissions: FieldsPermissions | null | undefined,
  modelName: string,
  fieldName: string,
): Permission {
  const rule = permissions?.[modelName]?.find((each) => each.fieldName === fieldName);
  return rule?.perms ?? DEFAULT_APPROVED_PERMISSION;
}
