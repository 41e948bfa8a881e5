import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getIdCriteria,
  readVersion,
} from '@yav/core';
import { fetchLeadById } from '../leads/leadSlice';
import { MODEL } from '../models/MODEL';
import type { TourlineData } from '../tours/TourRecord';
import { fetchTourLineById, updateTourLine } from '../tours/tourSlice';
import { createEventCriteria } from './createEventCriteria';
import type { EventRecord } from './EventRecord';
import * as eventApi from './eventApi';

const events = { model: MODEL.Event, fieldKey: 'crm_event' };

export const searchEventById = createRecordSearch<EventRecord, number[]>('event/searchEventById', {
  ...events,
  isWhole: true,
  getCriteria: getIdCriteria,
  action: 'Crm_SliceAction_FilterEventById',
});

export const fetchPartnerEventById = createRecordSearch<EventRecord, { partnerId?: number }>(
  'event/fetchPartnerEventById',
  {
    ...events,
    isWhole: true,
    owner: { partnerId: 'partner.id' },
    action: 'Crm_SliceAction_FetchPartnerEvent',
  },
);

export const fetchContactEventById = createRecordSearch<EventRecord, { contactId?: number }>(
  'event/fetchContactEventById',
  {
    ...events,
    isWhole: true,
    owner: { contactId: 'contactPartner.id' },
    action: 'Crm_SliceAction_FetchContactEvent',
  },
);

export const fetchPlannedEvent = createRecordSearch<EventRecord, { date?: Date }>(
  'Event/fetchPlannedEvent',
  {
    ...events,
    numberElementsByPage: null,
    getCriteria: ({ date }) => createEventCriteria(date),
    action: 'Crm_SliceAction_FetchPlannedEvent',
  },
);

export const fetchEventById = createRecordFetch<EventRecord, 'eventId'>('event/fetchEventById', {
  ...events,
  idName: 'eventId',
  action: 'Crm_SliceAction_FetchEventById',
});

export const searchEventsByIds = searchEventById.request;
export const partnerEventById = fetchPartnerEventById.request;
export const contactEventById = fetchContactEventById.request;
export const getPlannedEvent = fetchPlannedEvent.request;
export const getEvent = fetchEventById.request;

export const createEvent = createServerAction('event/createEvent', {
  fetchFunction: ({ event }: { event: eventApi.NewEvent; tourlineData?: TourlineData }) =>
    eventApi.createEvent({ event }),
  action: 'Crm_SliceAction_CreateEvent',
  responseOptions: { isArrayResponse: false, showToast: true },
  // The form closes without waiting for either.
  afterSuccess: ({ tourlineData }, { dispatch, result: event }) => {
    if (!tourlineData || !event) return;
    const { tourLineId, tourLineVersion } = tourlineData;
    // The visit may have been validated while the form was open.
    void readVersion(dispatch, fetchTourLineById({ tourLineId }), tourLineVersion).then((newest) =>
      dispatch(updateTourLine({ ...tourlineData, tourLineVersion: newest, event })),
    );
  },
  afterCall: ({ event: { isLead, eventLead } }, { dispatch }) => {
    if (isLead) dispatch(fetchLeadById({ leadId: eventLead?.id }));
  },
});

export const updateEvent = createServerAction('event/updateEvent', {
  fetchFunction: eventApi.updateEvent,
  action: 'Crm_SliceAction_UpdateEvent',
  responseOptions: { isArrayResponse: false, showToast: true },
  readAfter: ({ event }, { dispatch }) =>
    dispatch(fetchEventById({ eventId: event.id, isWritten: true })),
});

export const eventReducer = createServerSlice('event', {
  lists: { eventList: { action: fetchPlannedEvent, loading: 'loadingEventList' } },
  records: {
    listEventById: { action: searchEventById, loading: 'loading', empty: [] },
    listEventPartner: { action: fetchPartnerEventById, loading: 'loading', empty: [] },
    listEventContact: { action: fetchContactEventById, loading: 'loading', empty: [] },
    event: {
      action: fetchEventById,
      loading: 'loadingEvent',
      writes: [updateEvent],
      shownIn: 'eventList',
    },
  },
});
