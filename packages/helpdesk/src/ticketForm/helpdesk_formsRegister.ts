import type { FormsRegister } from '@yav/core';
import { ticketForm } from './ticketForm';

export const helpdesk_formsRegister: FormsRegister = { helpdesk_ticket: () => ticketForm };
