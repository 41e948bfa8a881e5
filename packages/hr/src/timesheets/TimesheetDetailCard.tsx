import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { MODEL } from '../models/MODEL';
import { ReportActionCard } from '../shared/ReportActionCard';
import { TimesheetCard } from './TimesheetCard';
import type { TimesheetRecord } from './TimesheetRecord';
import { updateTimesheetStatus } from './timesheetActions';
import { useConvertedTotal } from './useConvertedTotal';

type TimesheetDetailCardProps = {
  /** With the status that it is shown with. */
  item: TimesheetRecord;
  isValidationMode?: boolean;
  onPress?: () => void;
};

/** A timesheet in a list, with its total and its next step. */
export function TimesheetDetailCard({
  item,
  isValidationMode = false,
  onPress,
}: TimesheetDetailCardProps) {
  const { answer, isAsking } = useConvertedTotal(item);
  const total = answer?.periodTotalConvert ?? (isAsking ? null : 0);
  const change = (toStatus: 'confirm' | 'validate') => () =>
    updateTimesheetStatus({ timesheetId: item.id, version: item.version, toStatus });
  return (
    <ReportActionCard
      model={MODEL.Timesheet}
      report={item}
      statusSelect={item.statusSelect}
      send={change('confirm')}
      validate={change('validate')}
    >
      <TimesheetCard
        statusSelect={item.statusSelect}
        startDate={item.fromDate}
        endDate={item.toDate}
        company={item.company?.name}
        employeeName={isValidationMode ? item.employee?.name : null}
        totalDuration={total}
        durationUnit={item.timeLoggingPreferenceSelect}
        onPress={onPress}
      />
    </ReportActionCard>
  );
}

type RowProps = RecordCardProps<TimesheetRecord>;

export const OwnTimesheetRow = memo(({ record, onOpen }: RowProps) => (
  <TimesheetDetailCard item={record} onPress={() => onOpen(record)} />
));

export const TimesheetToValidateRow = memo(({ record, onOpen }: RowProps) => (
  <TimesheetDetailCard item={record} isValidationMode onPress={() => onOpen(record)} />
));
