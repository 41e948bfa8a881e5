/*
 * Provides the small lists that partners, leads and opportunities choose from. An id is the place
 * of a name counted from 1, and the sample rows use these numbers directly as states, so names may
 * be added at the end but not reordered.
 */
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';

const named = (...names: string[]): Row[] => names.map((name, index) => ({ id: index + 1, name }));

/** Place of a name in one of the lists below: its record's id. */
export const functions = [
  'Manager',
  'Buyer',
  'Workshop manager',
  'Sales assistant',
  'Fleet manager',
];
export const categories = ['Bicycle shop', 'Local authority', 'Hire company', 'Hotel', 'Supplier'];
export const sectors = ['Retail', 'Public sector', 'Tourism', 'Industry'];
/**
 * "Buyer" gives 2. An unknown name gives 0, which no record has, so a misspelt one raises no
 * error.
 */
export const idIn = (list: string[], name: string): number => list.indexOf(name) + 1;

/**
 * The first three lead and partner states are open and the last two are closed. A state inserted
 * among them moves that border.
 */
const openStatuses = 3;

/**
 * Calendar users take the ids of the users they stand for, which lets an event use one number as
 * both user and organizer.
 */
export const lists: Records = {
  [models.Function]: functions.map((name, index) => ({
    id: index + 1,
    code: `F${index + 1}`,
    name,
  })),
  [models.PartnerCategory]: named(...categories),
  [models.IndustrySector]: named(...sectors),
  [models.LeadType]: named('Shop', 'Organisation', 'Private person'),
  [models.LeadStatus]: named('New', 'Contacted', 'Qualified', 'Converted', 'Lost').map(
    (status, index) => ({ ...status, isOpen: index < openStatuses }),
  ),
  [models.PartnerStatus]: named('To call', 'Interested', 'Offer sent', 'Won', 'Given up').map(
    (status, index) => ({ ...status, isOpen: index < openStatuses }),
  ),
  [models.OpportunityStatus]: named(
    'New',
    'Qualified',
    'Offer sent',
    'Negotiation',
    'Closed won',
    'Closed lost',
  ).map((status, index) => ({ ...status, sequence: (index + 1) * 10 })),
  [models.ICalendarUser]: [
    { id: people.demo, name: 'Alice Martin [alice.martin@velocite.example]' },
    { id: people.marie, name: 'Marie Dupont [marie.dupont@velocite.example]' },
    { id: people.tom, name: 'Tom Baker [tom.baker@velocite.example]' },
    { id: people.lea, name: 'Léa Moreau [lea.moreau@velocite.example]' },
  ],
};
