import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { EventRecord } from './EventRecord';

/** A new event as its form holds it, with what the form alone needs: for whom it was opened. */
export type NewEvent = Partial<EventRecord> & {
  isLead?: boolean;
  isProspect?: boolean;
  isPartner?: boolean;
  isContact?: boolean;
  leadReadonly?: boolean;
  partnerReadonly?: boolean;
  contactPartnerReadonly?: boolean;
  hideContactPartner?: boolean;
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
    ...event
  },
}: {
  event: NewEvent;
}) => writeRecord({ model: MODEL.Event, data: event, description: 'create event' });

export const updateEvent = ({ event }: { event: EventRecord }) =>
  writeRecord({ model: MODEL.Event, data: event, description: 'update event' });
