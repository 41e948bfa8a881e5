import { useCreationHeader, useRecordHeader, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';

const newTimer = {
  key: 'newTimer',
  title: 'Hr_CreateTimer',
  model: MODEL.Timer,
  screen: 'TimerFormScreen',
  getParams: () => ({ isCreation: true }),
} as const;

/** The header's tools of the timesheet and timer screens. */
export function useTimeHeaders() {
  const hasOneTimer = useSelector(
    ({ appConfig }) => appConfig.timesheet?.isMultipleTimerEnabled !== true,
  );
  useRecordHeader('hr_timesheet_details', {
    model: MODEL.Timesheet,
    modelId: useSelector(({ timesheet }) => timesheet.timesheet?.id),
  });
  useCreationHeader('hr_timers_list', newTimer);
  useCreationHeader('hr_active_timer', { ...newTimer, isHidden: hasOneTimer });
}
