import { getLastItem, getNextItem } from '@yav/core';
import type { EventRecord } from './EventRecord';

export const getLastEvent = (events?: EventRecord[] | null) => getLastItem(events, 'startDateTime');
export const getNextEvent = (events?: EventRecord[] | null) => getNextItem(events, 'startDateTime');
