/*
 * Builds the sample leads and opportunities, together with the mail addresses of the leads. Short
 * rows hold what differs between records, and the rest is derived from the place of the row, which
 * also gives the id. Partners and contacts are named by the ids that partners.ts hands out, and
 * sectors and jobs by the lists of lists.ts. leadNamesOf serves the save hook of the lead model as
 * well, so that sample and saved leads get their names in one way.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { functions, idIn, sectors } from './lists.ts';
import { models } from './models.ts';
import { firstContact } from './partners.ts';

const { demo, marie, lea } = people;

type LeadRow = {
  name: string;
  firstName: string;
  enterpriseName: string;
  /** New 1, contacted 2, qualified 3, converted 4, lost 5. */
  status: number;
  /**
   * Null for a lead that belongs to nobody yet.
   */
  user: number | null;
  score: number;
  /**
   * Fields that replace the derived or empty ones of the record.
   */
  more?: Record<string, unknown>;
};

const leadRows: LeadRow[] = [
  {
    name: 'Faure',
    firstName: 'Antoine',
    enterpriseName: 'Vélos du Vignoble',
    status: 1,
    user: demo,
    score: 3,
    more: { primaryAddress: '6 rue des Halles, 44190 Clisson', titleSelect: 1 },
  },
  {
    name: 'Wood',
    firstName: 'Emily',
    enterpriseName: 'Green Lane Couriers',
    status: 1,
    user: marie,
    score: 4,
    more: { description: '<p>Met at the trade fair, asks for <b>cargo bikes</b>.</p>' },
  },
  {
    name: 'Robin',
    firstName: 'Léo',
    enterpriseName: 'École Jean Macé',
    status: 1,
    user: null,
    score: 1,
  },
  {
    name: 'Becker',
    firstName: 'Jonas',
    enterpriseName: 'Kurierkollektiv',
    status: 2,
    user: demo,
    score: 2,
  },
  {
    name: 'Petit',
    firstName: 'Manon',
    enterpriseName: 'Gîtes de la Sèvre',
    status: 2,
    user: marie,
    score: 3,
    more: { isDoNotCall: true },
  },
  {
    name: 'Clark',
    firstName: 'Daniel',
    enterpriseName: 'Harbour Tours',
    status: 2,
    user: lea,
    score: 5,
  },
  {
    name: 'Simon',
    firstName: 'Inès',
    enterpriseName: 'Boulangerie du Port',
    status: 2,
    user: demo,
    score: 0,
    more: { isDoNotSendEmail: true },
  },
  {
    name: 'Jansen',
    firstName: 'Pieter',
    enterpriseName: 'Fietsplan',
    status: 3,
    user: lea,
    score: 4,
  },
  {
    name: 'Morel',
    firstName: 'Agathe',
    enterpriseName: 'Clinique des Chênes',
    status: 3,
    user: marie,
    score: 5,
  },
  {
    name: 'Evans',
    firstName: 'Rhys',
    enterpriseName: 'Valley Trails',
    status: 3,
    user: demo,
    score: 3,
  },
  {
    name: 'Roche',
    firstName: 'Lucas',
    enterpriseName: 'Imprimerie Roche',
    status: 3,
    user: demo,
    score: 2,
  },
  {
    name: 'Tessier',
    firstName: 'Yann',
    enterpriseName: 'Pornic Vélo Location',
    status: 4,
    user: demo,
    score: 4,
  },
  {
    name: 'Hall',
    firstName: 'Megan',
    enterpriseName: 'Seaside Rentals',
    status: 5,
    user: marie,
    score: 1,
  },
];

/**
 * Mail addresses of the leads start here, above the contacts' ones, which end at 3115 in the same
 * table.
 */
const leadMail = 3200;

/** Names as the server makes them of the others. */
export function leadNamesOf({ firstName, name, enterpriseName }: Row) {
  // Missing parts are dropped along with their separator: first name A, name B and enterprise C
  // give "C - A B", without an enterprise "A B", and with the enterprise alone "C".
  const simpleFullName = [firstName, name].filter(Boolean).join(' ');
  return {
    simpleFullName,
    fullName: [enterpriseName, simpleFullName].filter(Boolean).join(' - '),
  };
}

/**
 * Values vary with the index so that lists and filters have something to show: types alternate
 * between 1 and 2, sectors run from 1 to 4 and start over, and the first of every three leads is a
 * Buyer. The lead at index 2 has no mail address. Creation goes back three days per row, from -1
 * to -37. more is spread last, so it beats the nulls set before it.
 */
const leads = leadRows.map(({ status, user, score, more, ...lead }, index) => ({
  id: index + 1,
  ...lead,
  ...leadNamesOf(lead),
  leadStatus: status,
  leadScoringSelect: score,
  user,
  titleSelect: null,
  type: 1 + (index % 2),
  industrySector: 1 + (index % sectors.length),
  jobTitleFunction: idIn(functions, index % 3 ? 'Manager' : 'Buyer'),
  primaryAddress: null,
  fixedPhone: `01 99 00 41 ${String(10 + index)}`,
  mobilePhone: index % 2 ? null : `06 39 98 77 ${String(10 + index)}`,
  webSite: null,
  description: null,
  emailAddress: index === 2 ? null : leadMail + index,
  createdOn: moment(-3 * index - 1),
  ...more,
}));

/**
 * closeDay is an offset from today; the won and the lost opportunity lie in the past. contact is a
 * finished id here, not a place in the contact rows.
 */
type OpportunityRow = [
  name: string,
  partner: number,
  /** New, qualified, offer sent, negotiation, won, lost: from 1. */
  status: number,
  amount: number,
  closeDay: number,
  rating: number,
  contact?: number,
];

/**
 * Turns a place in the contact rows of partners.ts into an id: contact(5) is 3106. A row inserted
 * there shifts the contacts meant below, and each must still belong to the partner of its
 * opportunity.
 */
const contact = (index: number): number => firstContact + index;

const opportunityRows: OpportunityRow[] = [
  ['Spring order of touring bikes', 1, 2, 18_400, 12, 4, contact(0)],
  ['Workshop parts for the year', 1, 4, 6_200, 5, 3, contact(1)],
  ["Children's bikes for the new shop", 2, 1, 4_080, 30, 2, contact(2)],
  ['Steel frames for the atelier', 3, 3, 12_600, 9, 4, contact(3)],
  ['City bikes for the station shop', 4, 3, 26_700, 21, 5, contact(5)],
  ['Extension of the city fleet', 5, 4, 71_200, 45, 5, contact(6)],
  ['Cargo bikes for the parks department', 5, 1, 20_860, 60, 3, contact(7)],
  ['Handlebars and tape', 6, 5, 1_850, -8, 3, contact(8)],
  ['Brake parts for the autumn', 7, 6, 3_900, -15, 1, contact(9)],
  ['Bikes for the guests', 8, 3, 9_790, 14, 4, contact(10)],
  ['Hire fleet of thirty bikes', 3001, 2, 26_700, 40, 3, contact(11)],
  ['Bikes for the camp site', 3002, 1, 5_340, 55, 2, contact(12)],
  ['Forty touring bikes', 3003, 4, 58_000, 18, 5, contact(13)],
];

/**
 * The number follows the id in the same form that the save hook gives to new ones, so 13 rows end
 * at OPP0013. Rows at index 1, 4, 7 and 10 also recur, with a tenth of the amount: 6200 gives 620.
 * The user goes round demo, marie, demo, lea, whoever looks after the partner.
 */
const opportunities = opportunityRows.map(
  ([name, partner, status, amount, closeDay, rating, person], index) => ({
    id: index + 1,
    opportunitySeq: `OPP${String(index + 1).padStart(4, '0')}`,
    name,
    partner,
    contact: person ?? null,
    opportunityStatus: status,
    opportunityRating: rating,
    amount,
    recurrentAmount: index % 3 === 1 ? amount / 10 : 0,
    currency: 1,
    company: 1,
    expectedCloseDate: day(closeDay),
    user: [demo, marie, demo, lea][index % 4],
    description: null,
    createdOn: moment(-20 - index),
  }),
);

/**
 * Leads without a mail address are left out, so 3202 stays unused. The text is made from the
 * lead's id and not the address's: lead 1 owns address 3200.
 */
export const leadsAndOpportunities: Records = {
  [models.EmailAddress]: leads
    .filter(({ emailAddress }) => emailAddress !== null)
    .map(({ id, emailAddress }) => ({
      id: emailAddress as number,
      address: `lead${id}@post.example`,
      name: `lead${id}@post.example`,
    })),
  [models.Lead]: leads,
  [models.Opportunity]: opportunities,
};
