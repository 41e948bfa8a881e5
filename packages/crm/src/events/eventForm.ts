import {
  customField,
  type FormConfig,
  type FormFieldDependency,
  type FormRuleContext,
  isEmpty,
  type ServerRecord,
  UserSearchBar,
} from '@yav/core';
import { toDate } from '@yav/ui';
import { ContactSearchBar } from '../contacts/ContactSearchBar';
import { LeadSearchBar } from '../leads/LeadSearchBar';
import { MODEL } from '../models/MODEL';
import { PartnerSearchBar } from '../partners/PartnerSearchBar';
import { EventStatusPicker } from './EventStatusPicker';
import { EventTypePicker } from './EventTypePicker';

const isFilled =
  (...fields: string[]) =>
  ({ objectState }: FormRuleContext) =>
    fields.some((field) => !isEmpty(objectState[field]));

const isSet =
  (flag: string) =>
  ({ objectState }: FormRuleContext) =>
    objectState[flag] === true;

const LINKS = { eventLead: MODEL.Lead, contactPartner: MODEL.Partner, partner: MODEL.Partner };

const longText = {
  type: 'string',
  options: { multiline: true, adjustHeightWithLines: true },
} as const;

/** An event keeps its length when its start is moved, unless its end was chosen and still follows. */
const moveEnd: FormFieldDependency = ({ newValue, oldValue, objectState }) => {
  const { endDateTime, isEndChosen } = objectState;
  if (!newValue || !oldValue || !endDateTime) return endDateTime;
  const [start, oldStart, end] = [newValue, oldValue, endDateTime].map((date) => +toDate(date));
  if (isEndChosen && end > start) return endDateTime;
  const newEnd = new Date(start + end - oldStart);
  return Number.isNaN(+newEnd) ? endDateTime : newEnd.toISOString();
};

type Rule = (model: string, record?: ServerRecord | null) => unknown;

/** What the server is told beside: the record that the event is about. */
const tellOfLinks = (rule: Rule) => ({
  hideIf: () => true,
  dependsOn: Object.fromEntries(
    Object.entries(LINKS).map(([field, model]) => [
      field,
      ({ newValue }: { newValue: ServerRecord | null }) => rule(model, newValue),
    ]),
  ),
});

export const eventForm: FormConfig = {
  modelName: MODEL.Event,
  fields: {
    subject: { titleKey: 'Crm_Subject', type: 'string', required: true },
    typeSelect: {
      titleKey: 'Crm_Type',
      ...customField(EventTypePicker, 'number'),
      required: true,
    },
    statusSelect: {
      titleKey: 'Crm_Status',
      ...customField(EventStatusPicker, 'number'),
      required: true,
    },
    partner: {
      titleKey: 'Crm_Partner',
      ...customField(PartnerSearchBar),
      hideIf: isFilled('eventLead'),
      readonlyIf: isSet('partnerReadonly'),
    },
    contactPartner: {
      titleKey: 'Crm_Contact',
      ...customField(ContactSearchBar),
      options: { showTitle: true },
      hideIf: (context) => isFilled('eventLead')(context) || isSet('hideContactPartner')(context),
      readonlyIf: isSet('contactPartnerReadonly'),
    },
    eventLead: {
      titleKey: 'Crm_Lead',
      ...customField(LeadSearchBar),
      options: { showTitle: true },
      hideIf: isFilled('contactPartner', 'partner'),
      readonlyIf: isSet('leadReadonly'),
    },
    startDateTime: { titleKey: 'Crm_StartDate', type: 'datetime', widget: 'date' },
    endDateTime: {
      titleKey: 'Crm_EndDate',
      type: 'datetime',
      widget: 'date',
      dependsOn: { startDateTime: moveEnd },
    },
    isEndChosen: {
      type: 'boolean',
      hideIf: () => true,
      dependsOn: { endDateTime: () => true },
    },
    allDay: {
      titleKey: 'Crm_AllDay',
      type: 'boolean',
      widget: 'checkbox',
      options: { iconSize: 20 },
    },
    description: { titleKey: 'Crm_Description', ...longText },
    location: { titleKey: 'Crm_Location', ...longText },
    user: { titleKey: 'Crm_AssignedTo', ...customField(UserSearchBar) },
    relatedToSelect: { type: 'string', ...tellOfLinks((model) => model) },
    relatedToSelectId: { type: 'number', ...tellOfLinks((_, record) => record?.id) },
  },
};
