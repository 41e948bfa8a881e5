import { customField, type FormConfig } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { CivilityPicker } from '../partners/CivilityPicker';
import { FunctionSearchBar } from './FunctionSearchBar';

const checkbox = {
  type: 'boolean',
  widget: 'checkbox',
  options: { iconSize: 20 },
  parentPanel: 'headerRight',
} as const;

export const leadForm: FormConfig = {
  modelName: MODEL.Lead,
  panels: {
    header: { direction: 'row', colSpan: 12 },
    headerLeft: { direction: 'column', colSpan: 6, parent: 'header' },
    headerRight: { direction: 'column', colSpan: 6, parent: 'header' },
  },
  fields: {
    titleSelect: {
      titleKey: 'Crm_Civility',
      ...customField(CivilityPicker, 'string'),
      parentPanel: 'headerLeft',
    },
    leadScoringSelect: { type: 'number', widget: 'star', parentPanel: 'headerRight' },
    isDoNotSendEmail: { titleKey: 'Crm_NoEmail', ...checkbox },
    isDoNotCall: { titleKey: 'Crm_NoPhoneCall', ...checkbox },
    firstName: { titleKey: 'Crm_FirstName', type: 'string' },
    name: { titleKey: 'Crm_Name', type: 'string', required: true },
    enterpriseName: { titleKey: 'Crm_Company', type: 'string' },
    jobTitleFunction: { titleKey: 'Crm_JobTitle', ...customField(FunctionSearchBar) },
    primaryAddress: { titleKey: 'Crm_Address', type: 'string' },
    fixedPhone: { titleKey: 'Crm_Phone', type: 'phone' },
    mobilePhone: { titleKey: 'Crm_MobilePhone', type: 'phone' },
    email: { titleKey: 'Crm_Email', type: 'email' },
    webSite: { titleKey: 'Crm_WebSite', type: 'url' },
    description: { titleKey: 'Crm_Notes', type: 'string', widget: 'HTML' },
  },
};
