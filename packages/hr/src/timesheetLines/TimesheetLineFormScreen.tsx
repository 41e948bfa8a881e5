import {
  FormScreen,
  formatDate,
  getOwnedList,
  type ScreenProps,
  useRecordHeader,
  useSelector,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { findNewest } from '../shared/findNewest';
import { getOwnUser } from '../shared/ownUser';
import { getTimesheetLineBody } from './getTimesheetLineBody';
import type { TimesheetLine } from './TimesheetLine';
import { createTimesheetLine, updateTimesheetLine } from './timesheetLineSlice';

export function TimesheetLineFormScreen({ route }: ScreenProps<'TimesheetLineFormScreen'>) {
  const { timesheetId, timesheetLine } = route.params;
  const line = useSelector((state) =>
    findNewest(
      getOwnedList<TimesheetLine>(state.timesheetLine, 'timesheetLineList', timesheetId),
      timesheetLine,
    ),
  );
  useRecordHeader('hr_timesheetLine_details', { model: MODEL.TimesheetLine, modelId: line?.id });

  return (
    <FormScreen<TimesheetLine>
      formKey="hr_TimesheetLine"
      record={line}
      getCreationValue={(state, { time }) => ({
        date: formatDate(time, 'YYYY-MM-DD'),
        product: getOwnUser(state).employee?.product,
      })}
      actions={[
        {
          key: 'create-timesheetLine',
          type: 'create',
          write: (entered) =>
            createTimesheetLine({
              timesheetLine: { timesheetId, ...getTimesheetLineBody(entered) },
            }),
        },
        {
          key: 'update-timesheetLine',
          type: 'update',
          write: ({ id, version, ...entered }) =>
            updateTimesheetLine({
              timesheetId,
              timesheetLineId: id,
              timesheetLine: { version, ...getTimesheetLineBody(entered) },
            }),
        },
      ]}
    />
  );
}
