import { FormScreen, type ScreenProps, useTypes } from '@yav/core';
import type { EventRecord } from './EventRecord';
import { createEvent, eventReducer, updateEvent } from './eventSlice';
import { getEventPresets } from './getEventPresets';

const HOUR = 3_600_000;

export function EventFormScreen({ route: { params = {} } }: ScreenProps<'EventFormScreen'>) {
  const { typeSelect, statusSelect } = useTypes().Event ?? {};
  const { event, tourlineData } = params;
  return (
    <FormScreen<EventRecord>
      formKey="crm_event"
      place={eventReducer.places.event}
      id={event?.id}
      getCreationValue={({ user: { user } }, { time }) => ({
        typeSelect: typeSelect?.Meeting,
        statusSelect: statusSelect?.Planned,
        startDateTime: time.toISOString(),
        endDateTime: new Date(time.getTime() + HOUR).toISOString(),
        user,
        ...getEventPresets(params),
      })}
      actions={[
        {
          key: 'create-event',
          type: 'create',
          write: (newEvent) => createEvent({ event: newEvent, tourlineData }),
        },
        {
          key: 'update-event',
          type: 'update',
          write: (changedEvent) => updateEvent({ event: changedEvent }),
        },
      ]}
    />
  );
}
