import {
  type ListPlace,
  type RecordCardProps,
  type RecordListTable,
  recordsFilter,
  selectionFilter,
} from '@yav/core';
import type { ComponentType } from 'react';
import type { TicketRecord } from './TicketRecord';
import { fetchTicketStatus, fetchTicketType, ticketReducer } from './ticketSlice';

const { ticketStatusList, ticketTypeList } = ticketReducer.places;

/** The lists of tickets differ in whose they are. */
export const createTicketTable = (
  place: ListPlace<TicketRecord>,
  Card: ComponentType<RecordCardProps<TicketRecord>>,
): RecordListTable<TicketRecord> => ({
  place,
  Card,
  screen: 'TicketDetailsScreen',
  param: 'idTicket',
  placeholder: 'Helpdesk_Ticket',
  displayRecord: ({ ticketSeq }) => ticketSeq ?? '',
  keepsFound: true,
  filters: [
    recordsFilter('statusList', {
      place: ticketStatusList,
      fetchAll: () => fetchTicketStatus({}),
      title: 'Helpdesk_Status',
    }),
    recordsFilter('typeList', {
      place: ticketTypeList,
      fetchAll: () => fetchTicketType({}),
      title: 'Helpdesk_Type',
    }),
    selectionFilter('priorityList', {
      type: 'Ticket',
      field: 'prioritySelect',
      isMulti: true,
      start: ['High', 'Urgent'],
    }),
  ],
});
