/*
 * Lists a ticket's deadline, start, end and duration, with the dates written in the translated
 * date and time format.
 */
import { formatDateTime, formatDuration, LabelledValues, useTranslator } from '@yav/core';
import type { TicketRecord } from '../tickets/TicketRecord';

type DropdownTimingViewProps = Pick<
  TicketRecord,
  'deadlineDateT' | 'startDateT' | 'endDateT' | 'duration'
>;

export function DropdownTimingView({
  deadlineDateT,
  startDateT,
  endDateT,
  duration,
}: DropdownTimingViewProps) {
  const { t } = useTranslator();
  const format = (date?: string | null) => formatDateTime(date, t('Base_DateTimeFormat'));
  // The duration is compared with null rather than tested for truth, so that a duration of 0 is
  // still formatted and not taken for a missing one.
  return (
    <LabelledValues
      empty="Helpdesk_NoTimingInformation"
      rows={[
        ['Helpdesk_Deadline', format(deadlineDateT)],
        ['Helpdesk_StartDate', format(startDateT)],
        ['Helpdesk_EndDate', format(endDateT)],
        ['Helpdesk_Duration', duration == null ? null : formatDuration(duration)],
      ]}
    />
  );
}
