import { useSelector } from '@yav/core';
import { useMemo } from 'react';

/** The logged user, as the owner of a list of his own records. */
export function useUserAsOwner() {
  const userId = useSelector(({ auth }) => auth.userId);
  return useMemo(() => ({ id: userId as number }), [userId]);
}
