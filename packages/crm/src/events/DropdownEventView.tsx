import { type TextKey, useNavigation, useTranslator } from '@yav/core';
import { Text } from '@yav/ui';
import { Captioned } from '../shared/Captioned';
import { EventCard } from './EventCard';
import type { EventRecord } from './EventRecord';
import { getLastEvent, getNextEvent } from './lastAndNextEvent';

/** Of a record's events, the last and the next one. */
export function DropdownEventView({ eventList }: { eventList?: EventRecord[] | null }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const last = getLastEvent(eventList);
  const next = getNextEvent(eventList);
  if (!last && !next) return <Text>{t('Crm_NoEventPlanned')}</Text>;

  const drawEvent = (caption: TextKey, event: EventRecord) => (
    <Captioned caption={caption}>
      <EventCard
        startDate={event.startDateTime}
        endDate={event.endDateTime}
        status={event.statusSelect}
        category={event.typeSelect}
        eventName={event.subject}
        onPress={() => navigate('EventDetailsScreen', { eventId: event.id })}
      />
    </Captioned>
  );
  return (
    <>
      {last && drawEvent('Crm_LastEvent', last)}
      {next && drawEvent('Crm_NextEvent', next)}
    </>
  );
}
