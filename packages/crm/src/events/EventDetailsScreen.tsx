import { RecordScreen, type ScreenProps, useStoredRecord, useTranslator } from '@yav/core';
import { NotesCard } from '@yav/ui';
import { EventBottom } from './EventBottom';
import { EventContactCard } from './EventContactCard';
import { EventDatesCard } from './EventDatesCard';
import { EventHeader } from './EventHeader';
import { EventLabelsCard } from './EventLabelsCard';
import { EventLeadCard } from './EventLeadCard';
import { EventPartnerCard } from './EventPartnerCard';
import type { EventRecord } from './EventRecord';
import { eventReducer } from './eventSlice';

export function EventDetailsScreen({ route }: ScreenProps<'EventDetailsScreen'>) {
  const { t } = useTranslator();
  const source = useStoredRecord<EventRecord>(eventReducer.places.event, route.params.eventId);
  return (
    <RecordScreen
      source={source}
      header={(event) => <EventHeader event={event} />}
      floatingItems={(event) => <EventBottom event={event} />}
    >
      {(event) => (
        <>
          <EventDatesCard event={event} />
          <EventLabelsCard event={event} />
          <EventLeadCard event={event} />
          <EventPartnerCard event={event} />
          <EventContactCard event={event} />
          <NotesCard title={t('Crm_Description')} data={event.description} />
        </>
      )}
    </RecordScreen>
  );
}
