import { useSelector } from '@yav/core';
import { getImputationMode } from '@yav/hr';

/** What the server's selection says as soon as it is there. */
const MANUFACTURING = 2;

/** Whether the user logs time on a project: not if he imputes it on manufacturing orders. */
export function useIsTimeLogged(
  project?: { id: number; manageTimeSpent?: boolean } | null,
): boolean {
  const imputation = useSelector(({ user }) => user.user.employee?.timesheetImputationSelect);
  return (
    project?.manageTimeSpent === true &&
    imputation !== (getImputationMode()?.ManufOrder ?? MANUFACTURING)
  );
}
