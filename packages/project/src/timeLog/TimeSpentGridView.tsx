import {
  ShownRecordsView,
  useDateFormat,
  useRecordsOf,
  useTranslator,
  useTwoDecimalFormat,
} from '@yav/core';
import { GridView } from '@yav/ui';
import type { TaskRecord } from '../tasks/TaskRecord';
import { type TimeLogRecord, timesheetLinesReducer } from './timeLogSlice';

/** The time that was logged on a task. */
export function TimeSpentGridView({ task }: { task: TaskRecord }) {
  const { t } = useTranslator();
  const formatDay = useDateFormat();
  const formatHours = useTwoDecimalFormat();
  const source = useRecordsOf(timesheetLinesReducer.places.timesheetLineList, task);
  return (
    <ShownRecordsView source={source}>
      {(lines) => (
        <GridView<TimeLogRecord>
          title={t('Project_TimeSpent')}
          translator={t}
          data={lines}
          columns={[
            {
              key: 'date',
              width: 110,
              title: t('Project_Date'),
              getValue: ({ date }) => formatDay(date),
            },
            {
              key: 'product',
              width: 150,
              title: t('Project_Product'),
              getValue: ({ product }) => product?.fullName ?? '',
            },
            {
              key: 'duration',
              width: 100,
              title: t('Project_Duration'),
              getValue: ({ hoursDuration, duration }) =>
                hoursDuration == null
                  ? formatHours(duration)
                  : `${formatHours(hoursDuration)} ${t('Hr_TimeUnit_Hours')}`,
            },
            {
              key: 'toInvoice',
              width: 90,
              title: t('Project_ToInvoice'),
              getValue: ({ toInvoice }) => (toInvoice ? 'X' : ''),
            },
            { key: 'comments', width: 200, title: t('Base_Comments') },
          ]}
        />
      )}
    </ShownRecordsView>
  );
}
