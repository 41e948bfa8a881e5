import { type ObjectFieldSchema, schemaContructor } from '@yav/core';

const { array, boolean, number, object, string, subObject } = schemaContructor;

const records = () => array().of(subObject());

const mainAddress = subObject('fullName', {
  addressL4: string(),
  addressL7Country: subObject('symbol'),
  city: subObject('name'),
  zip: string(),
});

/** What clients, contacts and prospects have in common: the server keeps them as one model. */
const partner = {
  simpleFullName: string(),
  name: string(),
  fullName: string(),
  partnerSeq: string(),
  mainAddress,
  fixedPhone: string(),
  mobilePhone: string(),
  emailAddress: subObject('address'),
  user: subObject('fullName'),
  description: string(),
  webSite: string(),
  picture: subObject('fileName'),
};

const company = {
  ...partner,
  industrySector: subObject('name'),
  partnerCategory: subObject('name'),
  contactPartnerSet: records(),
};

const named = object({ name: string() });

/** What the searches and fetches of each field key ask the server for. */
export const crm_modelAPI: Record<string, ObjectFieldSchema> = {
  crm_catalog: object({
    name: string(),
    pdfFile: subObject('fileName'),
    description: string(),
    catalogType: subObject('name'),
  }),
  crm_catologType: named,
  crm_client: object({
    ...company,
    leadScoring: number(),
    salePartnerPriceList: subObject('label'),
  }),
  crm_contact: object({
    ...partner,
    firstName: string(),
    mainPartner: subObject('simpleFullName'),
    jobTitleFunction: subObject('name'),
    language: subObject('name'),
    titleSelect: number(),
  }),
  crm_event: object({
    startDateTime: string(),
    endDateTime: string(),
    statusSelect: number(),
    typeSelect: number(),
    subject: string(),
    location: string(),
    organizer: subObject('name'),
    user: subObject('fullName'),
    lead: subObject(),
    partner: subObject(undefined, { partnerTypeSelect: number() }),
    contactPartner: subObject(),
    description: string(),
    eventLead: subObject(),
    allDay: boolean(),
  }),
  crm_function: subObject('name'),
  crm_lead: object({
    name: string(),
    fullName: string(),
    enterpriseName: string(),
    firstName: string(),
    simpleFullName: string(),
    leadStatus: subObject('name'),
    primaryAddress: string(),
    emailAddress: subObject('address'),
    mobilePhone: string(),
    fixedPhone: string(),
    webSite: string(),
    user: subObject('fullName'),
    isDoNotSendEmail: boolean(),
    isDoNotCall: boolean(),
    jobTitleFunction: subObject('name'),
    description: string(),
    type: subObject('name'),
    industrySector: subObject('name'),
    eventList: records(),
    leadScoringSelect: number(),
    titleSelect: number(),
  }),
  crm_leadStatus: named,
  crm_prospectStatus: named,
  crm_opportunity: object({
    description: string(),
    expectedCloseDate: string(),
    name: string(),
    opportunitySeq: string(),
    opportunityStatus: subObject('name'),
    opportunityRating: number(),
    partner: subObject('partnerSeq'),
    amount: number(),
    currency: subObject('symbol'),
    recurrentAmount: number(),
    user: subObject('fullName'),
    contact: subObject(undefined, { mainPartner: subObject() }),
  }),
  crm_opportunityStatus: named,
  crm_partner: object({
    ...company,
    isCustomer: boolean(),
    isProspect: boolean(),
    salePartnerPriceList: subObject('label'),
    leadScoringSelect: number(),
  }),
  crm_prospect: object({
    ...company,
    partnerTypeSelect: number(),
    partnerStatus: subObject('name'),
    leadScoringSelect: number(),
  }),
  crm_tour: object({ name: string(), salespersonUser: subObject(), date: string() }),
  crm_tourLine: object({
    tourLineOrder: number(),
    isValidated: boolean(),
    partner: subObject(),
    address: subObject(),
    event: subObject(),
  }),
};
