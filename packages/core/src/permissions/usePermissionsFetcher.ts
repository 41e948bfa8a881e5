import { useCallback } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { fetchAllMetaPermissionRules, fetchAllPermissions } from './permissionSlice';

/** Another function for each user: who runs it in an effect asks again at each login. */
export function usePermissionsFetcher(): () => void {
  const dispatch = useDispatch();
  const userId = useSelector((state) => state.auth.userId);

  return useCallback(() => {
    dispatch(fetchAllPermissions({ userId }));
    dispatch(fetchAllMetaPermissionRules({ userId }));
  }, [dispatch, userId]);
}
