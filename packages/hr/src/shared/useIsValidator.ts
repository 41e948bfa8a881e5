import { useDispatch, useSelector } from '@yav/core';
import { afterFrame } from '@yav/ui';
import { useEffect } from 'react';
import { searchManagedEmployee } from './employeeSlice';
import { useOwnUser } from './ownUser';

/** True for who has others' expenses and timesheets to validate: HR managers, and managers. */
export function useIsValidator(): boolean {
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const isHrManager = useOwnUser().employee?.hrManager === true;
  const managed = useSelector(({ employee }) => employee.managedEmployeeTotal);
  useEffect(() => {
    afterFrame(() => dispatch(searchManagedEmployee({ userId })));
  }, [dispatch, userId]);
  return isHrManager || managed > 0;
}
