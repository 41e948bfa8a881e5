import { writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { withLinks } from '../shared/withLinks';
import type { EventRecord } from './EventRecord';

export const createEvent = ({ event }: { event: Partial<EventRecord> }) =>
  writeRecord({ model: MODEL.Event, data: withLinks(event), description: 'create event' });

export const updateEvent = ({ event }: { event: EventRecord }) =>
  writeRecord({ model: MODEL.Event, data: withLinks(event), description: 'update event' });
