import { formatDateTime, useTranslator } from '@yav/core';
import { FromTo, TitledValue } from '@yav/ui';
import type { EventRecord } from './EventRecord';

export function EventDatesCard({ event }: { event: EventRecord }) {
  const { t } = useTranslator();
  const { startDateTime, endDateTime } = event;
  if (!startDateTime && !endDateTime) return null;

  const format = (date?: string | null) => formatDateTime(date, t('Base_DateTimeFormat'));
  return (
    <FromTo
      fromComponent={<TitledValue title={t('Crm_Start')} value={format(startDateTime)} />}
      toComponent={<TitledValue title={t('Crm_End')} value={format(endDateTime)} />}
    />
  );
}
