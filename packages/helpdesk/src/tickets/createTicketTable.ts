import {
  type ListPlace,
  type RecordCardProps,
  type RecordListTable,
  type RecordPlace,
  recordsFilter,
  type ServerRecord,
  selectionFilter,
} from '@yav/core';
import type { ComponentType } from 'react';
import type { TicketRecord } from './TicketRecord';
import { fetchTicketStatus, fetchTicketType, ticketReducer } from './ticketSlice';

const { ticketStatusList, ticketTypeList } = ticketReducer.places;

/** The form's pickers search the same lists page by page. */
const asWhole = (
  { storeKey, list }: ListPlace,
  fetchRecord: RecordPlace['fetchRecord'],
): RecordPlace<ServerRecord[]> => ({ storeKey, record: list, fetchRecord });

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
      place: asWhole(ticketStatusList, fetchTicketStatus),
      title: 'Helpdesk_Status',
    }),
    recordsFilter('typeList', {
      place: asWhole(ticketTypeList, fetchTicketType),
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
