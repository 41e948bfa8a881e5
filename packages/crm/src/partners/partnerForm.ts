import { customField, type FormConfig } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { scorePanels } from '../shared/scorePanels';
import { CivilityPicker } from './CivilityPicker';
import { ClientProspectSearchBar } from './ClientProspectSearchBar';

const name = { titleKey: 'Crm_Name', type: 'string' } as const;
const fixedPhone = { titleKey: 'Crm_Phone', type: 'phone' } as const;

/** `email` is no field of the record: the address is a record of its own. */
const lastFields: FormConfig['fields'] = {
  email: { titleKey: 'Crm_Email', type: 'email' },
  webSite: { titleKey: 'Crm_WebSite', type: 'url' },
  description: { titleKey: 'Crm_Notes', type: 'string', widget: 'HTML' },
};

export const clientForm: FormConfig = {
  modelName: MODEL.Partner,
  fields: { name, fixedPhone, ...lastFields },
};

export const prospectForm: FormConfig = {
  modelName: MODEL.Partner,
  panels: scorePanels,
  fields: {
    leadScoringSelect: { type: 'number', widget: 'star', parentPanel: 'headerRight' },
    name,
    fixedPhone,
    ...lastFields,
  },
};

export const contactForm: FormConfig = {
  modelName: MODEL.Partner,
  fields: {
    titleSelect: { titleKey: 'Crm_Civility', ...customField(CivilityPicker, 'string') },
    firstName: { titleKey: 'Crm_FirstName', type: 'string' },
    name,
    mainPartner: {
      titleKey: 'Crm_ClientProspect',
      ...customField(ClientProspectSearchBar),
      required: true,
    },
    fixedPhone,
    mobilePhone: { titleKey: 'Crm_MobilePhone', type: 'phone' },
    ...lastFields,
  },
};
