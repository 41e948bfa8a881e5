import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  useDispatch,
  useNavigation,
  usePermitted,
} from '@yav/core';
import { memo } from 'react';
import { MODEL } from '../models/MODEL';
import { TimesheetType } from '../models/TimesheetType';
import { TimeType } from '../models/TimeType';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import { TimeDetailCard } from '../time/TimeDetailCard';
import type { TimesheetLine } from '../timesheetLines/TimesheetLine';
import { deleteTimesheetLine, timesheetLineReducer } from '../timesheetLines/timesheetLineSlice';
import type { TimesheetRecord } from './TimesheetRecord';
import { useNeedsValidation } from './useShownStatus';

const LineOfTimesheet = memo(
  ({ record: line, owner, onOpen }: RecordCardProps<TimesheetLine, TimesheetRecord>) => {
    const dispatch = useDispatch();
    const { canDelete, readonly } = usePermitted({ modelName: MODEL.TimesheetLine });
    const status = TimesheetType.getStatus(useNeedsValidation(), owner);
    return (
      <TimeDetailCard
        mode={TimeType.mode.Timesheet}
        statusSelect={REPORT_STATUS.Draft}
        project={line.project?.name}
        task={line.projectTask?.name}
        manufOrder={line.manufOrder?.name}
        operation={line.operationOrder?.name}
        comments={line.comments}
        date={line.date}
        duration={line.duration}
        durationUnit={owner.timeLoggingPreferenceSelect}
        isActions={status === REPORT_STATUS.Draft}
        canEdit={!readonly}
        showTrash={canDelete && line.timer == null}
        onEdit={() => onOpen(line)}
        onDelete={() =>
          dispatch(deleteTimesheetLine({ timesheetId: owner.id, timesheetLineId: line.id }))
        }
      />
    );
  },
);

const LINES: RecordListTable<TimesheetLine, TimesheetRecord> = {
  place: timesheetLineReducer.places.timesheetLineList,
  Card: LineOfTimesheet,
  useOpening: ({ id: timesheetId }) => {
    const navigation = useNavigation();
    return {
      openRecord: (timesheetLine) =>
        navigation.navigate('TimesheetLineFormScreen', { timesheetId, timesheetLine }),
    };
  },
};

/** The lines follow their timesheet: whatever changes one reads it again. */
export const TimesheetLines = ({ timesheet }: { timesheet: TimesheetRecord }) => (
  <RecordList table={LINES} owner={timesheet} occasion={timesheet} />
);
