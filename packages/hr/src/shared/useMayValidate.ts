import { type ServerRecord, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { useOwnUser } from './ownUser';

type Handed = { employee?: ServerRecord | null };

/** Tells whether the user may validate what an employee has handed in. */
export function useMayValidate() {
  const userId = useSelector(({ auth }) => auth.userId);
  const isHrManager = useOwnUser().employee?.hrManager === true;
  return useCallback(
    ({ employee }: Handed) =>
      isHrManager || (userId != null && employee?.managerUser?.id === userId),
    [isHrManager, userId],
  );
}
