import { customField, type FormConfig } from '@yav/core';
import { ContactSearchBar } from '../contacts/ContactSearchBar';
import { MODEL } from '../models/MODEL';
import { ClientProspectSearchBar } from '../partners/ClientProspectSearchBar';
import { updatePartner } from '../partners/partnerSlice';
import { scorePanels } from '../shared/scorePanels';
import { OpportunityStatusPicker } from './OpportunityStatusPicker';

const amount = { type: 'number', widget: 'increment', options: { minValue: 0 } } as const;

export const opportunityForm: FormConfig = {
  modelName: MODEL.Opportunity,
  panels: scorePanels,
  fields: {
    opportunityRating: { type: 'number', widget: 'star', parentPanel: 'headerRight' },
    name: { titleKey: 'Crm_Name', type: 'string' },
    partner: {
      titleKey: 'Crm_ClientProspect',
      ...customField(ClientProspectSearchBar),
      required: true,
      dependsOn: {
        contact: ({ newValue: contact, objectState, dispatch }) => {
          if (!contact) return objectState.partner;
          dispatch(updatePartner(contact.mainPartner));
          return contact.mainPartner;
        },
      },
    },
    contact: {
      titleKey: 'Crm_Contact',
      ...customField(ContactSearchBar),
      options: { showTitle: true },
      requiredIf: ({ objectState }) => objectState.partner == null,
      dependsOn: {
        partner: ({ newValue: partner, objectState: { contact }, dispatch }) => {
          dispatch(updatePartner(partner));
          return contact?.mainPartner?.id === partner?.id ? contact : null;
        },
      },
    },
    expectedCloseDate: {
      titleKey: 'Crm_Opportunity_ExpectedCloseDate',
      type: 'date',
      widget: 'date',
    },
    amount: { titleKey: 'Crm_Opportunity_Amount', ...amount },
    recurrentAmount: {
      titleKey: 'Crm_Opportunity_RecurrentAmount',
      ...amount,
      hideIf: ({ storeState: { appConfig } }) => !appConfig.crm?.isManageRecurrent,
    },
    description: { titleKey: 'Base_Description', type: 'string', widget: 'HTML' },
    opportunityStatus: {
      titleKey: 'Crm_Opportunity_Status',
      ...customField(OpportunityStatusPicker),
      required: true,
    },
  },
};
