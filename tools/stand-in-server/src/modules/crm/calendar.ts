/*
 * Turns compact rows of events and tours into the records of the calendar. Days are offsets from
 * today, so the data keeps its past, present and future whenever the server starts. Events are
 * built first, because the tour lines look up their event's id among them. Ids come from the place
 * of a row, so a row put in the middle shifts the ids after it.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';
import { firstContact } from './partners.ts';

const { demo, marie, lea } = people;
const [planned, realized, canceled] = [1, 2, 3];
/**
 * These numbers must agree with typeSelect of the event model in definitions.ts, as the three
 * states above must with its statusSelect.
 */
const [event, call, meeting, task, leave, note] = [0, 1, 2, 3, 4, 5];

/**
 * day counts from today and may be negative. A null end leaves the event open, and about overrides
 * the default fields of the record.
 */
type EventRow = [
  day: number,
  from: string,
  to: string | null,
  type: number,
  subject: string,
  user: number,
  about?: Record<string, unknown>,
];

/**
 * contact is a place in the contact rows of partners.ts, not an id: client(3, 3) gives contact
 * 3104. The test is against undefined because 0 is a valid place. Nothing checks that the contact
 * belongs to the partner, so both numbers must be chosen together.
 */
const client = (partner: number, contact?: number) => ({
  partner,
  contactPartner: contact === undefined ? null : firstContact + contact,
});

const eventRows: EventRow[] = [
  [-16, '09:00', '10:00', meeting, 'Review of the season', demo, client(1, 0)],
  [-14, '14:00', '14:20', call, 'Late delivery explained', marie, client(2, 2)],
  [-11, '10:00', '12:00', meeting, 'Visit of the workshop', demo, client(3, 3)],
  [-9, '08:00', '17:00', event, 'Trade fair in Paris', marie],
  [-7, '11:00', '11:30', call, 'Prices of steel frames', demo, client(3, 3)],
  [-6, '15:00', '16:00', meeting, 'First meeting', demo, { eventLead: 4 }],
  [-4, '09:30', '10:00', task, 'Send the samples', lea, client(4, 5)],
  [-2, '13:00', '14:00', meeting, 'Needs of the city fleet', marie, client(5, 6)],
  [-1, '16:00', '16:15', call, 'Reminder of the offer', demo, client(8, 10)],
  [0, '07:30', '08:15', meeting, 'Sales meeting', demo, { location: 'Meeting room' }],
  [0, '09:00', '10:00', meeting, 'Touring bikes for spring', demo, client(1, 0)],
  [0, '10:30', '10:45', call, 'Order of brake pads', marie, client(7, 9)],
  [0, '13:00', '14:00', meeting, 'Bikes for the guests', demo, client(8, 10)],
  [0, '15:00', null, task, 'Write the offer for the frames', demo, client(3, 3)],
  [1, '09:00', '09:30', call, 'Ask about cargo bikes', marie, { eventLead: 2 }],
  [1, '11:00', '12:00', meeting, 'Demonstration of the cargo bike', demo, client(5, 6)],
  [2, '08:00', '18:00', leave, 'Day off', lea, { allDay: true }],
  [3, '10:00', '11:30', meeting, 'Offer for forty touring bikes', demo, client(3003, 13)],
  [4, '14:00', '14:30', call, 'Answer about delivery times', marie, client(2, 2)],
  [6, '09:00', '10:00', meeting, 'Opening of the new shop', marie, client(2, 2)],
  [7, '10:00', '11:00', meeting, 'Second meeting', demo, { eventLead: 1 }],
  [9, '15:30', '16:00', note, 'Check the price list', demo],
  [12, '09:00', '12:00', meeting, 'Training on electric assist', lea, client(4, 5)],
  [15, '11:00', '12:00', meeting, 'Decision about the hire fleet', demo, client(3001, 11)],
  [20, '08:00', '17:00', event, 'Open day of the workshop', demo, { allDay: true }],
  [26, '10:00', '10:30', call, 'Orders for the summer', marie, client(6, 8)],
];

/**
 * Matched by exact subject: an event renamed to or from this text changes its state.
 */
const canceledSubject = 'First meeting';

/**
 * The state follows from the subject first and the day second: the canceled meeting of day -6 gets
 * 3, other past days get 2, and today counts as planned whatever the hour. about comes last so
 * that it can replace the nulls and allDay.
 */
const events: Row[] = eventRows.map(
  ([offset, from, to, typeSelect, subject, user, about], index) => ({
    id: index + 1,
    subject,
    startDateTime: moment(offset, from),
    endDateTime: to && moment(offset, to),
    typeSelect,
    statusSelect: subject === canceledSubject ? canceled : offset < 0 ? realized : planned,
    user,
    organizer: user,
    location: null,
    description: null,
    allDay: false,
    partner: null,
    contactPartner: null,
    eventLead: null,
    lead: null,
    ...about,
  }),
);

type TourRow = {
  day: number;
  name: string;
  user: number;
  /**
   * Ids in the order of the visits; the place in this list becomes tourLineOrder.
   */
  partners: number[];
  /** So many visits from the first one on are done. */
  done: number;
  /**
   * Subject of the event that belongs to one of the visits.
   */
  event?: string;
};

const tourRows: TourRow[] = [
  {
    day: 0,
    name: 'Nantes and the coast',
    user: demo,
    partners: [1, 8, 3001, 3002, 2],
    done: 1,
    event: 'Bikes for the guests',
  },
  { day: 0, name: 'Atlantic shops', user: marie, partners: [5, 6, 3004], done: 0 },
  { day: 1, name: 'South-west', user: demo, partners: [5, 6], done: 0 },
  { day: 4, name: 'England', user: lea, partners: [3, 7, 3003, 3005], done: 0 },
  { day: -7, name: 'Nantes and Rennes', user: demo, partners: [1, 2, 8], done: 3 },
  { day: -13, name: 'Freiburg', user: lea, partners: [4], done: 1 },
];

const tourLines = tourRows.flatMap(({ partners, done, event: subject }, tour) =>
  partners.map((partner, index) => ({
    tour: tour + 1,
    tourLineOrder: index + 1,
    partner,
    address: partner,
    isValidated: index < done,
    event: events.find((row) => row.partner === partner && row.subject === subject)?.id ?? null,
  })),
);

export const calendar: Records = {
  [models.Event]: events,
  [models.Tour]: tourRows.map((tour, index) => ({
    id: index + 1,
    name: tour.name,
    salespersonUser: tour.user,
    date: day(tour.day),
  })),
  [models.TourLine]: tourLines,
};
