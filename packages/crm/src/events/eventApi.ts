import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { EventRecord } from './EventRecord';

/** A new event as its form holds it, with what the form alone needs, such as for whom it was opened. */
export type NewEvent = Partial<EventRecord> & {
  isLead?: boolean;
  isProspect?: boolean;
  isPartner?: boolean;
  isContact?: boolean;
  leadReadonly?: boolean;
  partnerReadonly?: boolean;
  contactPartnerReadonly?: boolean;
  hideContactPartner?: boolean;
  isEndChosen?: boolean;
};

export const createEvent = ({
  event: {
    isLead,
    isProspect,
    isPartner,
    isContact,
    leadReadonly,
    partnerReadonly,
    contactPartnerReadonly,
    hideContactPartner,
    isEndChosen,
    ...event
  },
}: {
  event: NewEvent;
}) => writeRecord({ model: MODEL.Event, data: event, description: 'create event' });

export const updateEvent = ({
  event: { isEndChosen, ...event },
}: {
  event: EventRecord & Pick<NewEvent, 'isEndChosen'>;
}) => writeRecord({ model: MODEL.Event, data: event, description: 'update event' });
