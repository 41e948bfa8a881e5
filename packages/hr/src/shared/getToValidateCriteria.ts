import { getEqualityCriteria, type UserRecord } from '@yav/core';
import { REPORT_STATUS } from './REPORT_STATUS';

/** What waits for the user: all of it for an HR manager, else what his own people have sent. */
export const getToValidateCriteria = ({ user }: { user?: UserRecord }) =>
  user?.id == null
    ? null
    : getEqualityCriteria({
        statusSelect: REPORT_STATUS.WaitingValidation,
        'employee.managerUser.id': user.employee?.hrManager ? null : user.id,
      });
