import { formatRequestBody, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { EventRecord } from './EventRecord';

const format = (event: Partial<EventRecord>) => formatRequestBody(event).formattedData ?? {};

export const createEvent = ({ event }: { event: Partial<EventRecord> }) =>
  writeRecord({ model: MODEL.Event, data: format(event), description: 'create event' });

export const updateEvent = ({ event }: { event: EventRecord }) =>
  writeRecord({ model: MODEL.Event, data: format(event), description: 'update event' });
