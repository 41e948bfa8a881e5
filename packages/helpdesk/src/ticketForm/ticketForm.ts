import { type FormConfig, type FormField, UserSearchBar } from '@yav/core';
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

const custom = (type: FormField['type'], customComponent: FormField['customComponent']) => ({
  type,
  widget: 'custom',
  customComponent,
});

export const ticketForm: FormConfig = {
  modelName: MODEL.Ticket,
  fields: {
    subject: { titleKey: 'Hepdesk_Subject', type: 'string', required: true },
    progressSelect: { titleKey: 'Helpdesk_Progress', ...custom('number', ProgressFormInput) },
    project: { titleKey: 'Helpdesk_Project', ...custom('object', ProjectSearchBar) },
    customerPartner: {
      titleKey: 'Helpdesk_CustomPartner',
      ...custom('object', CustomerSearchBar),
      dependsOn: { project: ({ newValue: project }) => project?.clientPartner },
    },
    contactPartner: {
      titleKey: 'Helpdesk_ContactPartner',
      ...custom('object', ContactPartnerSearchBar),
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
    ticketType: { titleKey: 'Helpdesk_Type', ...custom('object', TicketTypeSearchBar) },
    ticketStatus: { titleKey: 'Helpdesk_Status', ...custom('object', TicketStatusSearchBar) },
    prioritySelect: { titleKey: 'Helpdesk_Priority', ...custom('number', TicketPriorityPicker) },
    startDateT: { titleKey: 'Helpdesk_StartDate', ...nullableDate },
    endDateT: { titleKey: 'Helpdesk_EndDate', ...nullableDate },
    deadlineDateT: { titleKey: 'Helpdesk_DeadlineDate', ...nullableDate },
    duration: { titleKey: 'Helpdesk_Duration', ...custom('string', DurationInput) },
    assignedToUser: { titleKey: 'Helpdesk_AssignedToUser', ...custom('object', UserSearchBar) },
    responsibleUser: { titleKey: 'Helpdesk_ResponsibleUser', ...custom('object', UserSearchBar) },
    description: { titleKey: 'Base_Description', type: 'string', widget: 'HTML' },
  },
};
