import { useDispatch } from '@yav/core';
import { RefusalPopup, type RefusalPopupProps } from '../shared/RefusalPopup';
import type { TimesheetRecord } from './TimesheetRecord';
import { updateTimesheetStatus } from './timesheetActions';

type TimesheetRefusalPopupProps = Omit<RefusalPopupProps, 'onValidate'> & {
  timesheet: TimesheetRecord;
};

export function TimesheetRefusalPopup({
  timesheet: { id, version },
  ...popup
}: TimesheetRefusalPopupProps) {
  const dispatch = useDispatch();
  return (
    <RefusalPopup
      {...popup}
      onValidate={(groundForRefusal) =>
        dispatch(
          updateTimesheetStatus({ timesheetId: id, version, toStatus: 'refuse', groundForRefusal }),
        )
      }
    />
  );
}
