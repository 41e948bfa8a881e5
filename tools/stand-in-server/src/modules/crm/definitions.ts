/*
 * Describes the models of the module to the server: which fields point to other records, which
 * numbers have labels, what a new record starts with and what happens on saving. The save hooks
 * change the given record in place, and keepContact also updates a second one, the company. The
 * names and details come from the same functions that build the sample rows, so both kinds of
 * record look alike.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { inverse, many, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { keepPicture } from './catalogs.ts';
import { leadNamesOf } from './leads.ts';
import { models } from './models.ts';
import { partnerDetails, partnerNamesOf } from './partners.ts';
import { addressParts } from './places.ts';

/** A contact belongs to the contacts of its company. */
function keepContact({ database }: ServiceCall, partner: StoredRecord): void {
  // Makes the names again from the parts, so that a changed name or first name shows in them too.
  Object.assign(partner, partnerNamesOf(partner));
  // Looks up a company only for contacts; for other partners null is asked for, and the check
  // below ends the work when no company is found.
  const company = database.find(models.Partner, partner.isContact ? partner.mainPartner : null);
  const contacts: number[] = company?.contactPartnerSet ?? [];
  // Saving a contact twice must not list it twice. The check needs the contact's id, so the hook
  // has to run once the id is set.
  if (!company || contacts.includes(partner.id)) return;
  // Builds a new list instead of changing the stored one: with [3103] there, contact 3101 gives
  // [3103, 3101]. A former company keeps its entry.
  const contactPartnerSet = [...contacts, partner.id];
  database.update(models.Partner, company.id, { contactPartnerSet });
}

/**
 * Relations that partners and leads have in common; both models spread them in.
 */
const person = {
  emailAddress: one(models.EmailAddress),
  industrySector: one(models.IndustrySector),
  jobTitleFunction: one(models.Function),
  picture: one(models.MetaFile),
  user: one(models.User),
};

const titleSelect: Array<[number, string]> = [
  [1, 'Mr'],
  [2, 'Ms'],
  [3, 'Mx'],
];

/**
 * Keyed by full model name. Default numbers refer to the lists of lists.ts or to the selections
 * here: a lead and an opportunity start at status 1, New, and an event starts as a planned
 * meeting.
 */
export const definitions: Record<string, Model> = {
  [models.Address]: {
    relations: { city: one(models.City), addressL7Country: one(models.Country) },
    extend: addressParts,
  },
  [models.City]: { relations: { country: one(models.Country) } },
  [models.EmailAddress]: {
    names: ['address'],
    // The name repeats the address, so it has to be set again on each save or it would keep the
    // old address.
    onSave: (_, mail) => {
      mail.name = mail.address;
    },
  },
  [models.Partner]: {
    relations: {
      ...person,
      contactPartnerSet: many(models.Partner),
      language: one(models.Language),
      mainPartner: one(models.Partner),
      partnerCategory: one(models.PartnerCategory),
      partnerStatus: one(models.PartnerStatus),
    },
    selections: {
      titleSelect,
      partnerTypeSelect: [
        [1, 'Company'],
        [2, 'Individual'],
      ],
    },
    defaults: { isEmployee: false },
    extend: partnerDetails,
    onSave: keepContact,
  },
  [models.Lead]: {
    relations: {
      ...person,
      leadStatus: one(models.LeadStatus),
      type: one(models.LeadType),
      eventList: inverse(models.Event, 'eventLead'),
    },
    selections: { titleSelect },
    defaults: { leadStatus: 1, leadScoringSelect: 0 },
    // The full name joins enterprise, first name and name, so a change to one of them must pass
    // through here.
    onSave: (_, lead) => {
      Object.assign(lead, leadNamesOf(lead));
    },
  },
  [models.Opportunity]: {
    relations: {
      company: one(models.Company),
      contact: one(models.Partner),
      currency: one(models.Currency),
      opportunityStatus: one(models.OpportunityStatus),
      partner: one(models.Partner),
      user: one(models.User),
    },
    decimals: { amount: 2, recurrentAmount: 2 },
    defaults: { company: 1, currency: 1, opportunityRating: 0, opportunityStatus: 1 },
    onSave: (_, opportunity) => {
      // Fills the number only if it is missing, so a later save keeps it. The form matches the
      // sample rows: id 14 gives OPP0014, and ids beyond 9999 simply grow longer.
      opportunity.opportunitySeq ??= `OPP${String(opportunity.id).padStart(4, '0')}`;
    },
  },
  [models.Event]: {
    relations: {
      contactPartner: one(models.Partner),
      eventLead: one(models.Lead),
      lead: one(models.Lead),
      organizer: one(models.ICalendarUser),
      partner: one(models.Partner),
      user: one(models.User),
    },
    names: ['subject'],
    selections: {
      statusSelect: [
        [1, 'Planned'],
        [2, 'Realized'],
        [3, 'Canceled'],
      ],
      typeSelect: [
        [0, 'Event'],
        [1, 'Call'],
        [2, 'Meeting'],
        [3, 'Task'],
        [4, 'Leave'],
        [5, 'Note'],
      ],
    },
    defaults: { statusSelect: 1, typeSelect: 2, allDay: false },
  },
  [models.Tour]: { relations: { salespersonUser: one(models.User) } },
  [models.TourLine]: {
    relations: {
      address: one(models.Address),
      event: one(models.Event),
      partner: one(models.Partner),
      tour: one(models.Tour),
    },
    defaults: { isValidated: false },
  },
  [models.Catalog]: {
    relations: {
      catalogType: one(models.CatalogType),
      image: one(models.MetaFile),
      pdfFile: one(models.MetaFile),
    },
    onSave: keepPicture,
  },
  // They bring nothing but their names.
  ...Object.fromEntries(
    [
      models.CatalogType,
      models.Country,
      models.Function,
      models.ICalendarUser,
      models.IndustrySector,
      models.LeadStatus,
      models.LeadType,
      models.OpportunityStatus,
      models.PartnerCategory,
      models.PartnerStatus,
    ].map((model) => [model, {}]),
  ),
};
