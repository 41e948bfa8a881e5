import { useCallback, useEffect, useMemo } from 'react';
import { useIsAdmin } from '../permissions/useIsAdmin';
import { useFieldsPermissions } from '../permissions/usePermitted';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { fetchObjectModelTypes } from './metaJsonFieldSlice';
import type { StudioField } from './StudioField';

const NO_USER: Record<string, any> = {};

/** The record of the last user may still be held. */
const selectUser = ({ auth, user }: StoreState) =>
  user?.user?.id != null && user.user.id === auth.userId ? user.user : NO_USER;

/** Gives a function that closes and hides custom fields as far as the logged user's rights ask. */
export function useFieldPermitter({ modelName }: { modelName: string }) {
  const dispatch = useDispatch();
  const isAdmin = useIsAdmin();
  const { roles, group } = useSelector(selectUser);
  const fieldNames: string[] = useSelector(({ metaJsonField }) => metaJsonField.modelTypes);
  const permissions = useFieldsPermissions({ modelName, fieldNames });

  useEffect(() => {
    dispatch(fetchObjectModelTypes({ modelName }));
  }, [dispatch, modelName]);

  const roleIds = useMemo(
    () => new Set([...(roles ?? []), ...(group?.roles ?? [])].map(({ id }) => id)),
    [roles, group],
  );

  return useCallback(
    (field: StudioField): StudioField => {
      if (isAdmin) return field;
      const container = permissions.find(({ key }) => key === field.modelField);
      const isForOthers =
        Boolean(field.roles?.length) && !field.roles!.some(({ id }) => roleIds.has(id));
      return {
        ...field,
        readonly: Boolean(field.readonly || container?.readonly),
        hidden: Boolean(field.hidden || container?.hidden || isForOthers),
      };
    },
    [isAdmin, permissions, roleIds],
  );
}
