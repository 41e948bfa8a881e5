/*
 * Builds the prospects and contacts with their addresses, mail addresses and pictures, and works
 * out the details of partners from their profiles. Records are linked by shared ids: a prospect
 * and its address have the same number, as do a contact, its mail address and its picture.
 * Contacts take phone and user from the profile of their company, so profiles must be complete
 * before they are built. partnerDetails in turn collects the contacts of a partner.
 */
import { moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { categories, functions, idIn, sectors } from './lists.ts';
import { models } from './models.ts';

const { demo, marie, lea } = people;
/**
 * Values of partnerTypeSelect in definitions.ts.
 */
const [company, individual] = [1, 2];

/**
 * category and sector are names that idIn turns into ids, so they must be spelt as in lists.ts.
 */
type Profile = {
  user: number;
  category: string;
  sector: string;
  phone: string;
  /** The part of the mail address and the web site that is the partner's own. */
  domain: string;
  /**
   * Id in the list of partner states, from To call (1) to Given up (5).
   */
  status?: number;
  score?: number;
  description?: string;
  /**
   * Spread over the finished details, so it can replace a derived value.
   */
  more?: Record<string, unknown>;
};

const shop = { category: 'Bicycle shop', sector: 'Retail' };
const hire = { category: 'Hire company', sector: 'Tourism' };
const hotel = { category: 'Hotel', sector: 'Tourism' };
const city = { category: 'Local authority', sector: 'Public sector' };
/**
 * Suppliers share their user too, which is why their profiles name none.
 */
const supplier = { category: 'Supplier', sector: 'Industry', user: demo };

/** What the sales people know of each partner, by its id. */
const profiles: Record<number, Profile> = {
  1: {
    ...shop,
    user: demo,
    phone: '02 61 91 04 12',
    domain: 'cycles-loire',
    description: '<p>Two shops. Orders <b>every second Monday</b>.</p>',
  },
  2: { ...shop, user: marie, phone: '02 61 91 17 30', domain: 'velovert' },
  3: { ...shop, user: demo, phone: '0117 496 0118', domain: 'bristol-bicycles' },
  4: { ...shop, user: lea, phone: '030 23125 104', domain: 'radhaus-freiburg' },
  5: {
    ...city,
    user: marie,
    phone: '05 36 49 20 00',
    domain: 'ville-larochelle',
    description: '<p>Buys by call for tenders only.</p>',
  },
  6: {
    ...shop,
    user: marie,
    phone: '05 36 49 31 77',
    domain: 'atelier-guidon',
    status: 2,
    score: 4,
    more: { isProspect: true },
  },
  7: { ...shop, user: lea, phone: '0161 496 0273', domain: 'pedalandco' },
  8: { ...hotel, user: demo, phone: '02 61 91 55 08', domain: 'hotel-dunes', status: 3, score: 4 },
  9: { ...supplier, phone: '04 65 71 12 90', domain: 'jantes-delorme' },
  10: { ...supplier, phone: '04 65 71 40 21', domain: 'chaines-pignons' },
  11: { ...supplier, phone: '02 61 91 83 15', domain: 'cuir-vignoble' },
  12: { ...supplier, phone: '020 794 05 11', domain: 'northsea-components' },
  3001: {
    ...hire,
    user: demo,
    phone: '02 61 91 62 44',
    domain: 'pornic-velo',
    status: 1,
    score: 2,
  },
  3002: { ...hotel, user: marie, phone: '02 61 91 70 02', domain: 'les-pins', status: 2, score: 3 },
  3003: {
    ...hire,
    user: demo,
    phone: '01273 496 051',
    domain: 'brighton-hire',
    status: 3,
    score: 5,
    description: '<p>Wants forty touring bikes before the summer.</p>',
  },
  3004: { ...city, user: marie, phone: '02 61 91 90 10', domain: 'angers-velo', status: 1 },
  3005: {
    ...shop,
    user: lea,
    phone: '07700 900 318',
    domain: 'bath-wheels',
    status: 5,
    score: 1,
    more: { partnerTypeSelect: individual },
  },
};

/**
 * The place of a row sets the id, from 3001 to 3005, under which the profile, the address and the
 * tours find the prospect. New rows belong at the end.
 */
const prospectRows: Array<[name: string, address: string]> = [
  ['Pornic Vélo Location', '3 quai Leray, 44210 Pornic'],
  ['Camping Les Pins', '18 route des Plages, 44500 La Baule'],
  ['Brighton Cycle Hire', '22 Madeira Drive, Brighton BN2 1TW'],
  ['Angers à Vélo', '5 boulevard de la Résistance, 49100 Angers'],
  ['Edith Shaw', '7 Walcot Street, Bath BA1 5BN'],
];

const base = {
  firstName: null,
  isCustomer: false,
  isProspect: false,
  isSupplier: false,
  companySet: [1],
};

/**
 * Prospects take P0013 to P0017 and contacts P0021 to P0035. The two ranges would meet with a
 * ninth prospect.
 */
const sequence = (number: number): string => `P${String(number).padStart(4, '0')}`;

const prospects = prospectRows.map(([name], index) => {
  const id = 3001 + index;
  // base comes first so that isProspect can replace its false.
  return { ...base, id, partnerSeq: sequence(13 + index), name, isProspect: true, mainAddress: id };
});

/** Ids of the contacts start here, in the order of the rows below. */
export const firstContact = 3101;

const [mr, ms, mx] = [1, 2, 3];

/**
 * title and job are a number of titleSelect and a name from functions; a null mobile means there
 * is none.
 */
type ContactRow = [
  partner: number,
  title: number,
  firstName: string,
  name: string,
  job: string,
  mobile: string | null,
];

/**
 * Events and opportunities refer to contacts by their place here, from 0, so a row added in the
 * middle would give them the wrong person.
 */
const contactRows: ContactRow[] = [
  [1, ms, 'Claire', 'Aubert', 'Manager', '06 39 98 11 20'],
  [1, mr, 'Hugo', 'Le Gall', 'Workshop manager', '06 39 98 11 21'],
  [2, ms, 'Maëlle', 'Kerven', 'Manager', '06 39 98 24 07'],
  [3, mr, 'Oliver', 'Grant', 'Buyer', '07700 900 142'],
  [3, ms, 'Priya', 'Nair', 'Sales assistant', null],
  [4, ms, 'Katrin', 'Vogel', 'Manager', '0171 3920 411'],
  [5, mr, 'Bruno', 'Renaud', 'Fleet manager', '06 39 98 52 60'],
  [5, ms, 'Sophie', 'Lambert', 'Buyer', null],
  [6, mx, 'Camille', 'Dubois', 'Manager', '06 39 98 60 33'],
  [7, mr, 'Jack', 'Hughes', 'Buyer', '07700 900 277'],
  [8, ms, 'Hélène', 'Marchand', 'Manager', '06 39 98 80 01'],
  [3001, mr, 'Yann', 'Tessier', 'Fleet manager', '06 39 98 31 15'],
  [3002, ms, 'Nadia', 'Benali', 'Manager', null],
  [3003, ms, 'Grace', 'Turner', 'Fleet manager', '07700 900 863'],
  [3004, mr, 'Paul', 'Guérin', 'Buyer', '06 39 98 34 70'],
];

/**
 * Makes a name fit for a mail address. NFD splits a letter from its accent, and the accents are
 * then removed as marks: "Maëlle" becomes "maelle" and "Le Gall" becomes "legall".
 */
const plain = (text: string): string =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll(' ', '').toLowerCase();

/**
 * Reading the profile without a check means that a row whose partner has no profile stops the
 * module from loading. mainAddress takes the partner's id because addresses share it. isContact is
 * what lets the save hook tell contacts from companies.
 */
const contacts = contactRows.map(
  ([mainPartner, titleSelect, firstName, name, job, mobilePhone], index) => {
    const id = firstContact + index;
    return {
      ...base,
      id,
      partnerSeq: sequence(21 + index),
      firstName,
      name,
      titleSelect,
      isContact: true,
      mainPartner,
      mainAddress: mainPartner,
      partnerTypeSelect: individual,
      jobTitleFunction: idIn(functions, job),
      fixedPhone: profiles[mainPartner].phone,
      mobilePhone,
      emailAddress: id,
      user: profiles[mainPartner].user,
      language: mainPartner === 3 || mainPartner === 7 || mainPartner === 3003 ? 1 : 2,
      picture: id,
      companySet: [1],
    };
  },
);

/**
 * Keys of an object are strings, hence the comparison with '3005' and the conversion back to a
 * number. Partners and contacts share one id space here, and the contacts use the domain of their
 * company.
 */
const mailAddresses = [
  // The last prospect has none, so that one can be added.
  ...Object.entries(profiles)
    .filter(([id]) => id !== '3005')
    .map(([id, { domain }]) => ({ id: Number(id), address: `contact@${domain}.example` })),
  ...contacts.map(({ id, firstName, name, mainPartner }) => ({
    id,
    address: `${plain(firstName)}.${plain(name)}@${profiles[mainPartner].domain}.example`,
  })),
];

/**
 * Lets partnerDetails link an address only where one exists; without it partner 3005 would point
 * to a missing record.
 */
const hasMail = new Set(mailAddresses.map(({ id }) => id));

/** Names as the server makes them of the others. */
export function partnerNamesOf({ partnerSeq, firstName, name }: Row) {
  // Companies have a null first name, which is dropped without leaving a space. With a partnerSeq
  // the full name reads "P0021 - A B", otherwise just "A B".
  const simpleFullName = [firstName, name].filter(Boolean).join(' ');
  return {
    simpleFullName,
    fullName: partnerSeq ? `${partnerSeq} - ${simpleFullName}` : simpleFullName,
  };
}

/**
 * Returns fields to add to a partner and does not change the given row.
 */
export function partnerDetails(partner: Row): Record<string, unknown> {
  const id = partner.id as number;
  const profile = profiles[id];
  // Contacts and newly made partners have no profile, so they get their names and nothing that
  // would replace their own values.
  if (!profile) return partnerNamesOf(partner);
  const { user, category, sector, phone, domain, status, score, description, more } = profile;
  // Partner 1 gets the contacts 3101 and 3102. The creation day uses the last two digits of the
  // id, so partners 1 and 3001 both date from 199 days ago. more comes last: it turns partner 3005
  // from a company into an individual.
  return {
    ...partnerNamesOf(partner),
    partnerTypeSelect: company,
    user,
    partnerCategory: idIn(categories, category),
    industrySector: idIn(sectors, sector),
    fixedPhone: phone,
    mobilePhone: null,
    webSite: `https://${domain}.example`,
    emailAddress: hasMail.has(id) ? id : null,
    partnerStatus: status ?? null,
    leadScoringSelect: score ?? 0,
    description: description ?? null,
    contactPartnerSet: contacts
      .filter(({ mainPartner }) => mainPartner === id)
      .map((row) => row.id),
    createdOn: moment(-200 + (id % 100)),
    ...more,
  };
}

/**
 * The address ids repeat the count from 3001 used for the prospects, since mainAddress relies on
 * both being equal. Mail addresses get their text as name as well, as the save hook does for later
 * ones.
 */
export const partners: Records = {
  [models.Address]: prospectRows.map(([name, address], index) => ({
    id: 3001 + index,
    name: address,
    fullName: `${name}, ${address}`,
  })),
  [models.Partner]: [...prospects, ...contacts],
  [models.EmailAddress]: mailAddresses.map((mail) => ({ ...mail, name: mail.address })),
  [models.MetaFile]: contacts.map(({ id, name }) => ({
    id,
    fileName: `${name}.png`,
    fileType: 'image/png',
    drawing: 'person',
    tint: id,
  })),
};
