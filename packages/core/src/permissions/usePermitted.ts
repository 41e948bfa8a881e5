import { useMemo } from 'react';
import type { StoreState } from '../store/StoreState';
import { useSelector } from '../store/useSelector';
import { hasFieldPermission, hasPermission } from './hasPermission';
import { DEFAULT_APPROVED_PERMISSION, type ModelAccess } from './Permission';
import type { PermissionState } from './permissionSlice';
import { useIsAdmin } from './useIsAdmin';

const NO_RIGHTS: PermissionState = { modelsPermissions: {}, fieldsPermissions: {} };

const selectRights = ({ auth, permission }: StoreState): PermissionState =>
  permission?.userId === auth.userId ? permission : NO_RIGHTS;

/** What the logged user may do with the records of a model. */
export function usePermitted({ modelName }: { modelName?: string | null }): ModelAccess {
  const isAdmin = useIsAdmin();
  const { modelsPermissions } = useSelector(selectRights);

  return useMemo(() => {
    const { canRead, canWrite, canCreate, canRemove } = isAdmin
      ? DEFAULT_APPROVED_PERMISSION
      : hasPermission(modelsPermissions, modelName);
    return {
      hidden: !canRead,
      readonly: !canWrite,
      canCreate: canCreate === true,
      canDelete: canRemove === true,
    };
  }, [isAdmin, modelsPermissions, modelName]);
}

type FieldAccess = { key: string; hidden: boolean; readonly: boolean };

/** The same for fields of the model. `fieldNames` must keep its identity. */
export function useFieldsPermissions({
  modelName,
  fieldNames,
}: {
  modelName: string;
  fieldNames: string[];
}): FieldAccess[] {
  const isAdmin = useIsAdmin();
  const { fieldsPermissions } = useSelector(selectRights);
  const { hidden, readonly } = usePermitted({ modelName });

  return useMemo(
    () =>
      fieldNames.map((key) => {
        const { canRead, canWrite } = isAdmin
          ? DEFAULT_APPROVED_PERMISSION
          : hasFieldPermission(fieldsPermissions, modelName, key);
        return { key, hidden: hidden || !canRead, readonly: readonly || !canWrite };
      }),
    [isAdmin, fieldsPermissions, modelName, fieldNames, hidden, readonly],
  );
}

export function useFieldPermitted({
  modelName,
  fieldName,
}: {
  modelName: string;
  fieldName: string;
}): Omit<FieldAccess, 'key'> {
  const fieldNames = useMemo(() => [fieldName], [fieldName]);
  const [{ hidden, readonly }] = useFieldsPermissions({ modelName, fieldNames });
  return useMemo(() => ({ hidden, readonly }), [hidden, readonly]);
}
