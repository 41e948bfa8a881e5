import { useCallback } from 'react';
import { hasFailed, isRefused } from '../store/createServerAction';
import { useDispatch } from '../store/useDispatch';
import { useSelector } from '../store/useSelector';
import { fetchAllMetaPermissionRules, fetchAllPermissions } from './permissionSlice';

const NEXT_TRY_MS = 5_000;

/**
 * Another function for each user: who runs it in an effect asks again at each login. Without rights
 * nothing can be done, so a request that the network has lost is sent again until the function that
 * this gives is called.
 */
export function usePermissionsFetcher(): () => () => void {
  const dispatch = useDispatch();
  const userId = useSelector((state) => state.auth.userId);

  return useCallback(() => {
    let isStopped = false;
    const read = async (fetchRights: typeof fetchAllPermissions) => {
      const completed = await dispatch(fetchRights({ userId }));
      if (isStopped || !hasFailed(completed) || isRefused(completed)) return;
      setTimeout(() => isStopped || read(fetchRights), NEXT_TRY_MS);
    };
    void read(fetchAllPermissions);
    void read(fetchAllMetaPermissionRules);
    return () => {
      isStopped = true;
    };
  }, [dispatch, userId]);
}
