import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  type SelectedChip,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TicketRecord } from './TicketRecord';
import * as ticketApi from './ticketApi';

type TicketSearch = {
  userId?: number | null;
  /** The whole record of the team. */
  userTeam?: ServerRecord | null;
  statusList?: SelectedChip[];
  typeList?: SelectedChip[];
  priorityList?: SelectedChip[];
};

const tickets = { model: MODEL.Ticket, fieldKey: 'helpdesk_ticket' };
const types = { model: MODEL.TicketType, fieldKey: 'helpdesk_ticketType' };
const statuses = { model: MODEL.TicketStatus, fieldKey: 'helpdesk_ticketStatus' };

const getCriteria = ({ userId, userTeam, statusList, typeList, priorityList }: TicketSearch) => [
  ...getEqualityCriteria({
    'assignedToUser.id': userId,
    'assignedToUser.activeTeam': userTeam,
  }),
  ...getChoiceCriteria({
    'ticketStatus.id': statusList,
    'ticketType.id': typeList,
    prioritySelect: priorityList,
  }),
];

export const fetchMyTickets = createRecordSearch<TicketRecord, TicketSearch>(
  'ticket/fetchMyTickets',
  { ...tickets, getCriteria, action: 'Helpdesk_SliceAction_FetchMyTicket' },
);

export const fetchMyTeamTickets = createRecordSearch<TicketRecord, TicketSearch>(
  'ticket/fetchMyTeamTickets',
  { ...tickets, getCriteria, action: 'Helpdesk_SliceAction_FetchMyTeamTicket' },
);

export const fetchTicketById = createRecordFetch<TicketRecord, 'ticketId'>(
  'ticket/fetchTicketById',
  { ...tickets, idName: 'ticketId', action: 'Helpdesk_SliceAction_FetchTicketById' },
);

export const fetchTicketType = createRecordSearch('ticket/fetchTicketType', {
  ...types,
  isWhole: true,
  action: 'Helpdesk_SliceAction_FetchTicketType',
});

export const fetchTicketStatus = createRecordSearch('ticket/fetchTicketStatus', {
  ...statuses,
  isWhole: true,
  action: 'Helpdesk_SliceAction_FetchTicketStatus',
});

export const searchTicketType = createRecordSearch('ticket/searchTicketType', {
  ...types,
  action: 'Helpdesk_SliceAction_SearchTicketType',
});

export const searchTicketStatus = createRecordSearch('ticket/searchTicketStatus', {
  ...statuses,
  action: 'Helpdesk_SliceAction_SearchTicketStatus',
});

export const searchTickets = fetchMyTickets.request;
export const getTicket = fetchTicketById.request;
export const getTicketType = fetchTicketType.request;
export const getTicketStatus = fetchTicketStatus.request;
export const searchTicketTypeApi = searchTicketType.request;
export const searchTicketStatusApi = searchTicketStatus.request;

export const updateTicketStatus = createServerAction('ticket/updateTicketStatus', {
  fetchFunction: ticketApi.updateStatusTicket,
  action: 'Helpdesk_SliceAction_UpdateTicketStatus',
  isWrite: true,
  readAfter: ({ ticketId }, { dispatch }) =>
    dispatch(fetchTicketById({ ticketId, isWritten: true })),
});

export const updateTicket = createServerAction('ticket/updateTicket', {
  fetchFunction: ticketApi.updateTicket,
  action: 'Helpdesk_SliceAction_UpdateTicket',
  responseOptions: { isArrayResponse: false, showToast: true },
  readAfter: ({ ticket }, { dispatch }) =>
    dispatch(fetchTicketById({ ticketId: ticket.id, isWritten: true })),
});

export const createTicket = createServerAction('ticket/createTicket', {
  fetchFunction: ticketApi.createTicket,
  action: 'Helpdesk_SliceAction_CreateTicket',
  responseOptions: { isArrayResponse: false, showToast: true },
  // The form is free for the next ticket as soon as this one is there: nobody waits for the list.
  afterCall: (_, { dispatch, getState }) => {
    dispatch(fetchMyTickets({ userId: getState().auth.userId }));
  },
});

export const ticketReducer = createServerSlice('ticket', {
  lists: {
    ticketList: { action: fetchMyTickets, loading: 'loadingTicketList' },
    myTeamTicketList: {
      action: fetchMyTeamTickets,
      loading: 'loadingMyTeamTicket',
      moreLoading: 'moreMoadingMyTeamTicket',
      isListEnd: 'isListEndMyTeamTicket',
    },
    // The pickers of the form search what the filters of the lists have read as a whole.
    ticketTypeList: { action: [searchTicketType, fetchTicketType], flags: 'TicketType' },
    ticketStatusList: { action: [searchTicketStatus, fetchTicketStatus], flags: 'TicketStatus' },
  },
  records: {
    ticket: {
      action: fetchTicketById,
      loading: 'loadingTicket',
      writes: [updateTicketStatus, updateTicket],
      shownIn: 'ticketList',
    },
  },
});
