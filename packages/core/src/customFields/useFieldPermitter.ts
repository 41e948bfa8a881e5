import { useCallback, useMemo } from 'react';
import { useIsAdmin } from '../permissions/useIsAdmin';
import { useFieldsPermissions } from '../permissions/usePermitted';
import { useEffectInFront } from '../screens/useEffectInFront';
import { getOwnedList } from '../store/getOwnedList';
import type { StoreState } from '../store/StoreState';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { fetchObjectModelTypes } from './metaJsonFieldSlice';
import type { StudioField } from './StudioField';

const NO_USER: Record<string, any> = {};

/** The record of the last user may still be held. */
const selectUser = ({ auth, user }: StoreState) =>
  user?.user?.id != null && user.user.id === auth.userId ? user.user : NO_USER;

const keepField = (field: StudioField) => field;

/** Gives a function that closes and hides custom fields as far as the logged user's rights ask. */
export function useFieldPermitter({ modelName }: { modelName: string }) {
  const dispatch = useDispatch();
  const isAdmin = useIsAdmin();
  const { roles, group } = useSelector(selectUser);
  const fieldNames: string[] = useSelector(({ metaJsonField }) =>
    getOwnedList(metaJsonField, 'modelTypes', modelName),
  );
  const isMissing = fieldNames.length === 0;
  const permissions = useFieldsPermissions({ modelName, fieldNames });

  useEffectInFront(() => {
    // The next record of the model has the same ones.
    if (isMissing) dispatch(fetchObjectModelTypes({ modelName }));
  }, [dispatch, modelName, isMissing]);

  const roleIds = useMemo(
    () => new Set([...(roles ?? []), ...(group?.roles ?? [])].map(({ id }) => id)),
    [roles, group],
  );

  const permitField = useCallback(
    (field: StudioField): StudioField => {
      const container = permissions.find(({ key }) => key === field.modelField);
      const isForOthers =
        Boolean(field.roles?.length) && !field.roles!.some(({ id }) => roleIds.has(id));
      return {
        ...field,
        readonly: Boolean(field.readonly || container?.readonly),
        hidden: Boolean(field.hidden || container?.hidden || isForOthers),
      };
    },
    [permissions, roleIds],
  );
  return isAdmin ? keepField : permitField;
}
