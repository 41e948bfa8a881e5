import type { StatesOf } from '@yav/core';
import { timerReducer } from './details/timerSlice';
import { customerReducer } from './ticketForm/customerSlice';
import { projectReducer } from './ticketForm/projectSlice';
import { ticketReducer } from './tickets/ticketSlice';

export const helpdeskReducers = {
  ticket: ticketReducer,
  helpdesk_customer: customerReducer,
  helpdesk_project: projectReducer,
  helpdesk_timer: timerReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof helpdeskReducers> {}
}
