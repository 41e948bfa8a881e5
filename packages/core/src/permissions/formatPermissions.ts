/*
 * Turns the lists from the server into records keyed by model name, the form in which
 * hasPermission and hasFieldPermission look rights up. Anything but an array gives an empty
 * record.
 */
import type { FieldsPermissions, ModelsPermissions, Permission } from './Permission';

type PermissionEntry = Permission & { object: string };

type RuleEntry = {
  field: string;
  canRead: boolean;
  canWrite: boolean;
  metaPermission?: { object: string } | null;
};

const FLAGS = ['canRead', 'canWrite', 'canCreate', 'canRemove'] as const;

/** Several entries for one model add their rights up. */
export function formatPermissions(entries: unknown): ModelsPermissions {
  const permissions: ModelsPermissions = {};
  for (const entry of Array.isArray(entries) ? (entries as PermissionEntry[]) : []) {
    const known = permissions[entry.object];
    // An entry that grants reading and another that grants writing give both; a flag that no entry
    // sets becomes false.
    permissions[entry.object] = Object.fromEntries(
      FLAGS.map((flag) => [flag, Boolean(known?.[flag] || entry[flag])]),
    );
  }
  return permissions;
}

export function formatMetaPermissions(entries: unknown): FieldsPermissions {
  const rules: FieldsPermissions = {};
  for (const entry of Array.isArray(entries) ? (entries as RuleEntry[]) : []) {
    const { field: fieldName, canRead, canWrite, metaPermission } = entry;
    // Without its parent the rule names no model to be filed under.
    if (!metaPermission) continue;
    rules[metaPermission.object] ??= [];
    // Rules of one field aren't joined; their order counts, as the lookup takes the first.
    rules[metaPermission.object].push({ fieldName, perms: { canRead, canWrite } });
  }
  return rules;
}
