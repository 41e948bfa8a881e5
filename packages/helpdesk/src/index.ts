export { TicketDropdownCards } from './details/TicketDropdownCards';
export { TicketEditButton } from './details/TicketEditButton';
export { TicketHeader } from './details/TicketHeader';
export { TicketStatusButton } from './details/TicketStatusButton';
export { TicketStopwatch } from './details/TicketStopwatch';
export { TicketType as Ticket } from './details/TicketType';
export {
  fetchTimerById,
  getTimer,
  searchTimerHistoryById,
  searchTimerHistoryWithId,
} from './details/timerSlice';
export {
  MyTeamTicketListScreen,
  MyTicketListScreen,
  TicketDetailsScreen,
  TicketFormScreen,
} from './HelpdeskScreens';
export { HelpDeskModule } from './helpDeskModule';
export { ContactPartnerSearchBar } from './ticketForm/ContactPartnerSearchBar';
export { CustomerSearchBar } from './ticketForm/CustomerSearchBar';
export {
  getCustomer,
  getCustomerbyId,
  searchCustomer,
  searchCustomerApi,
  searchCustomerContact,
  searchCustomerContactApi,
} from './ticketForm/customerSlice';
export { ProgressFormInput } from './ticketForm/ProgressFormInput';
export { ProjectSearchBar } from './ticketForm/ProjectSearchBar';
export { searchProject, searchProjectApi } from './ticketForm/projectSlice';
export { TicketPriorityPicker } from './ticketForm/TicketPriorityPicker';
export { TicketStatusSearchBar } from './ticketForm/TicketStatusSearchBar';
export { TicketTypeSearchBar } from './ticketForm/TicketTypeSearchBar';
export { TicketCard } from './tickets/TicketCard';
export {
  createTicket as createTicketApi,
  updateStatusTicket,
  updateTicket as updateTicketApi,
} from './tickets/ticketApi';
export {
  createTicket,
  fetchMyTeamTickets,
  fetchMyTickets,
  fetchTicketById,
  fetchTicketStatus,
  fetchTicketType,
  getTicket,
  getTicketStatus,
  getTicketType,
  searchTicketStatus,
  searchTicketStatusApi,
  searchTickets,
  searchTicketType,
  searchTicketTypeApi,
  updateTicket,
  updateTicketStatus,
} from './tickets/ticketSlice';
