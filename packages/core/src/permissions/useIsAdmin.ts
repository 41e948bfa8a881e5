import { useSelector } from '../store/useSelector';

/** The field of the user and of the group that is compared. */
export const ADMIN_CHECK_FIELD = 'code';
export const ADMIN_USER = 'admin';
export const ADMIN_GROUP = 'admins';

/** True only for the user who is logged in now: the record of the last one may still be held. */
export const useIsAdmin = (): boolean =>
  useSelector(({ auth, user: userState }) => {
    const user = userState?.user;
    if (user?.id == null || user.id !== auth.userId) return false;
    return (
      user[ADMIN_CHECK_FIELD] === ADMIN_USER || user.group?.[ADMIN_CHECK_FIELD] === ADMIN_GROUP
    );
  });
