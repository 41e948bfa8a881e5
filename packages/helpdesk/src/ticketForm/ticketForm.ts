import { customField, type FormConfig, UserSearchBar } from '@yav/core';
import { DurationInput } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { ContactPartnerSearchBar } from './ContactPartnerSearchBar';
import { CustomerSearchBar } from './CustomerSearchBar';
import { getCustomerbyId } from './customerSlice';
import { ProgressFormInput } from './ProgressFormInput';
import { ProjectSearchBar } from './ProjectSearchBar';
import { TicketPriorityPicker } from './TicketPriorityPicker';
import { TicketStatusSearchBar } from './TicketStatusSearchBar';
import { TicketTypeSearchBar } from './TicketTypeSearchBar';

const nullableDate = { type: 'datetime', widget: 'date', options: { nullable: true } } as const;

export const ticketForm: FormConfig = {
  modelName: MODEL.Ticket,
  fields: {
    subject: { titleKey: 'Hepdesk_Subject', type: 'string', required: true },
    progressSelect: { titleKey: 'Helpdesk_Progress', ...customField(ProgressFormInput, 'number') },
    project: { titleKey: 'Helpdesk_Project', ...customField(ProjectSearchBar) },
    customerPartner: {
      titleKey: 'Helpdesk_CustomPartner',
      ...customField(CustomerSearchBar),
      dependsOn: { project: ({ newValue: project }) => project?.clientPartner },
    },
    contactPartner: {
      titleKey: 'Helpdesk_ContactPartner',
      ...customField(ContactPartnerSearchBar),
      dependsOn: {
        customerPartner: ({ newValue: customer, dispatch }) => {
          dispatch(getCustomerbyId({ customerId: customer?.id }));
          return null;
        },
        project: ({ newValue: project, dispatch }) => {
          dispatch(getCustomerbyId({ customerId: project?.clientPartner?.id }));
          return project?.contactPartner;
        },
      },
    },
    ticketType: { titleKey: 'Helpdesk_Type', ...customField(TicketTypeSearchBar) },
    ticketStatus: { titleKey: 'Helpdesk_Status', ...customField(TicketStatusSearchBar) },
    prioritySelect: {
      titleKey: 'Helpdesk_Priority',
      ...customField(TicketPriorityPicker, 'number'),
    },
    startDateT: { titleKey: 'Helpdesk_StartDate', ...nullableDate },
    endDateT: { titleKey: 'Helpdesk_EndDate', ...nullableDate },
    deadlineDateT: { titleKey: 'Helpdesk_DeadlineDate', ...nullableDate },
    duration: { titleKey: 'Helpdesk_Duration', ...customField(DurationInput, 'string') },
    assignedToUser: { titleKey: 'Helpdesk_AssignedToUser', ...customField(UserSearchBar) },
    responsibleUser: { titleKey: 'Helpdesk_ResponsibleUser', ...customField(UserSearchBar) },
    description: { titleKey: 'Base_Description', type: 'string', widget: 'HTML' },
  },
};
