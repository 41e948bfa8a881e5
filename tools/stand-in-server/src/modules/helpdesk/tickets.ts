/*
 * Builds the seeded tickets, with their types, statuses, timers, periods of work and one photo,
 * from a short table of rows. Days count from today and running clocks from now, so the data stays
 * current whenever the server starts. Each row is first given its id and its periods; tickets,
 * timers and history are then all made from that one result, which keeps their times and
 * references in agreement.
 */
import { moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { contactOf } from '../intervention/contactOf.ts';
import { minutesAgo } from '../intervention/minutesAgo.ts';
import { projectIds } from '../project/projects.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';

/**
 * Pads to five digits: 7 becomes 'T00007', while a longer id keeps all its digits. Saved tickets
 * get their number from here as well, so seeded and new ones look alike.
 */
export const ticketNumber = (id: number): string => `T${String(id).padStart(5, '0')}`;

/**
 * Ids of the ticket types, used by the rows and by the type records below.
 */
const types = { breakdown: 1, question: 2, warranty: 3, spareParts: 4 };
/**
 * These have to equal the values of the priority selection in the model's definition, where 1 is
 * 'Low' and 4 is 'Urgent'.
 */
const [low, normal, high, urgent] = [1, 2, 3, 4];
const { demo, marie, tom, lea } = people;

/**
 * One ticket in short form. Fields left out fall back to a new ticket without project, progress,
 * deadline or work.
 */
type TicketRow = {
  subject: string;
  description: string;
  /**
   * One of the type ids above.
   */
  type: number;
  priority: number;
  /**
   * Id of the client's partner record; the contact person is derived from it.
   */
  client: number;
  assigned: number;
  /**
   * Not derived from the work, so a row with periods has to name a fitting status itself.
   */
  status?: number;
  project?: number;
  progress?: number;
  /** Days from today. */
  opened: number;
  /**
   * Days from today, due at 17:00. Zero means today and differs from no deadline at all.
   */
  deadline?: number;
  /** Minutes of each finished period of work, one a day, the first on the day of the opening. */
  worked?: number[];
  /** The clock has been running for so many minutes. */
  running?: number;
};

/**
 * The position in this list plus one is the ticket's id, so a row put in the middle renumbers
 * those after it; add new rows at the end. Rows without a status have no work, and a clock runs
 * only on rows in progress. The subjects are also keys of the French translations.
 */
const rows: TicketRow[] = [
  {
    subject: 'Brakes of three city bikes fade in the rain',
    description:
      '<p>Bikes <b>4, 7 and 11</b> at the Old Port. They are locked until we have been there.</p>',
    type: types.breakdown,
    priority: urgent,
    client: 5,
    project: projectIds.cityFleet,
    assigned: demo,
    status: statuses.inProgress,
    progress: 40,
    opened: -2,
    deadline: 1,
    worked: [35, 20],
    running: 12,
  },
  {
    subject: 'Cargo bike doesn’t shift under load',
    description: '<p>Jumps from third to fifth gear with more than 60 kg in the box.</p>',
    type: types.breakdown,
    priority: high,
    client: 1,
    assigned: demo,
    opened: 0,
    deadline: 2,
  },
  {
    subject: 'Which tyres fit the Randonneur in winter?',
    description: '<p>Wants studs, and mudguards that still fit.</p>',
    type: types.question,
    priority: low,
    client: 4,
    assigned: demo,
    opened: -1,
    deadline: 6,
  },
  {
    subject: 'Paint comes off at the head tube',
    description: '<p>Frame 54, bought in spring. A photo is attached.</p>',
    type: types.warranty,
    priority: high,
    client: 3,
    assigned: demo,
    status: statuses.inProgress,
    progress: 60,
    opened: -5,
    deadline: 0,
    worked: [25, 40],
  },
  {
    subject: 'Six sets of brake pads for the weekend',
    description: '<p>Sent with the Friday parcel.</p>',
    type: types.spareParts,
    priority: normal,
    client: 7,
    assigned: demo,
    status: statuses.resolved,
    progress: 100,
    opened: -4,
    deadline: -1,
    worked: [15],
  },
  {
    subject: 'Dynamo light flickers',
    description: '<p>The plug was loose.</p>',
    type: types.breakdown,
    priority: normal,
    client: 2,
    assigned: demo,
    status: statuses.closed,
    progress: 100,
    opened: -12,
    deadline: -9,
    worked: [30, 10],
  },
  {
    subject: 'Docking station 3 doesn’t release bikes',
    description: '<p>Since the storm. The display says <i>E-14</i>.</p>',
    type: types.breakdown,
    priority: urgent,
    client: 5,
    project: projectIds.cityFleet,
    assigned: marie,
    status: statuses.inProgress,
    progress: 20,
    opened: -1,
    deadline: 0,
    worked: [45],
    running: 27,
  },
  {
    subject: 'Rear wheel out of true after 200 km',
    description: '<p>Second wheel of the same delivery.</p>',
    type: types.warranty,
    priority: high,
    client: 6,
    assigned: marie,
    opened: -1,
    deadline: 3,
  },
  {
    subject: 'Order of spokes is incomplete',
    description: '<p>Two boxes instead of three.</p>',
    type: types.spareParts,
    priority: normal,
    client: 1,
    assigned: marie,
    status: statuses.inProgress,
    progress: 50,
    opened: -3,
    deadline: 4,
    worked: [10],
  },
  {
    subject: 'Can the saddle be exchanged?',
    description: '<p>Yes, within thirty days.</p>',
    type: types.question,
    priority: low,
    client: 2,
    assigned: marie,
    status: statuses.closed,
    progress: 100,
    opened: -20,
    worked: [5],
  },
  {
    subject: 'Electric assist stops after ten minutes',
    description: '<p>Prototype 2, with a full battery. Bring the measuring case.</p>',
    type: types.breakdown,
    priority: urgent,
    client: 6,
    project: projectIds.electricAssist,
    assigned: tom,
    opened: 0,
    deadline: 1,
  },
  {
    subject: 'Chain drops off the small ring',
    description: '<p>Only on the bikes with the new crankset.</p>',
    type: types.breakdown,
    priority: high,
    client: 3,
    assigned: tom,
    status: statuses.inProgress,
    progress: 30,
    opened: -2,
    deadline: 2,
    worked: [50, 15],
  },
  {
    subject: 'Bell missing on a children’s bike',
    description: '<p>Handed over at the counter.</p>',
    type: types.spareParts,
    priority: low,
    client: 7,
    assigned: tom,
    status: statuses.resolved,
    progress: 100,
    opened: -6,
    worked: [5],
  },
  {
    subject: 'Crack in a fork?',
    description: '<p>Perhaps only the paint. The client doesn’t ride it any more.</p>',
    type: types.warranty,
    priority: urgent,
    client: 4,
    assigned: lea,
    opened: 0,
    deadline: 0,
  },
  {
    subject: 'Gears of the new touring bike slip',
    description: '<p>Bike <b>RANDO-M-002</b>, after its first ride. Tom sets them again.</p>',
    type: types.warranty,
    priority: high,
    client: 3,
    project: projectIds.repairs,
    assigned: tom,
    status: statuses.resolved,
    progress: 100,
    opened: -1,
    deadline: 0,
    worked: [10],
  },
];

/**
 * Lays the periods on successive days, each starting at 09:10. Opened -2 with 35 and 20 minutes
 * gives 09:10 to 09:45 two days ago and 09:10 to 09:30 yesterday. A row should have no more
 * periods than days since its opening, or the last ones fall on today or later.
 */
const closedPeriods = ({ opened, worked = [] }: TicketRow) =>
  worked.map((minutes, index) => {
    const start = new Date(moment(opened + index, '09:10'));
    return { start, end: new Date(start.getTime() + minutes * 60_000) };
  });

/**
 * Keeps the finished periods apart from the full history, because duration and end are taken from
 * finished work alone. The running period comes last, so the first entry of the history is the
 * earliest start.
 */
const all = rows.map((row, index) => {
  const id = index + 1;
  const periods = closedPeriods(row);
  // A clock running for 12 minutes becomes a period that began 12 minutes ago and has no end.
  const running = row.running ? [{ start: minutesAgo(row.running), end: null }] : [];
  return { id, row, periods, history: [...periods, ...running] };
});

/**
 * Only tickets with some history get a timer, which takes the ticket's id as its own. The others
 * are left without one, and the first start creates it.
 */
const worked = all.filter(({ history }) => history.length > 0);

/**
 * Finds the first warranty row: index 3, so ticket 4, the one about the paint. Another warranty
 * row placed before it would receive the photo instead.
 */
const paintTicket = rows.findIndex(({ type }) => type === types.warranty) + 1;
/**
 * Shared by the file record and the document that attaches it to the ticket, so both have the same
 * id and name.
 */
const paintPhoto = { id: 8001, fileName: 'Head tube.png' };

/**
 * Records that others refer to carry their id here. The document and the periods have none, as no
 * record in this list points to them.
 */
export const tickets: Records = {
  [models.MetaFile]: [{ ...paintPhoto, fileType: 'image/png', drawing: 'frame', tint: 3 }],
  [models.DMSFile]: [
    {
      fileName: paintPhoto.fileName,
      metaFile: paintPhoto.id,
      relatedModel: models.Ticket,
      relatedId: paintTicket,
      isDirectory: false,
    },
  ],
  [models.TicketStatus]: [
    { id: statuses.new, name: 'New', priority: 1 },
    { id: statuses.inProgress, name: 'In progress', priority: 2 },
    { id: statuses.resolved, name: 'Resolved', priority: 3 },
    { id: statuses.closed, name: 'Closed', priority: 4 },
  ],
  [models.TicketType]: [
    { id: types.breakdown, name: 'Breakdown' },
    { id: types.question, name: 'Question' },
    { id: types.warranty, name: 'Warranty' },
    { id: types.spareParts, name: 'Spare parts' },
  ],
  [models.Ticket]: all.map(({ id, row, periods, history }) => {
    // The deadline gets no default, because it is compared with undefined further down: a deadline
    // of 0 has to count as today.
    const { status = statuses.new, deadline } = row;
    // Decides whether the ticket has an end; a ticket in progress has none, even after finished
    // periods.
    const isDone = status === statuses.resolved || status === statuses.closed;
    // Times in the first row: 35 and 20 finished minutes give a duration of 3300 seconds, and the
    // 12 running minutes aren't counted, just as a stop adds them only when it closes the period.
    // A done ticket ends with its last finished period. The user responsible is always another
    // than the one assigned.
    return {
      id,
      ticketSeq: ticketNumber(id),
      fullName: `${ticketNumber(id)} - ${row.subject}`,
      subject: row.subject,
      description: row.description,
      ticketType: row.type,
      ticketStatus: status,
      prioritySelect: row.priority,
      progressSelect: row.progress ?? 0,
      customerPartner: row.client,
      contactPartner: contactOf(row.client),
      project: row.project ?? null,
      assignedToUser: row.assigned,
      responsibleUser: row.assigned === marie ? demo : marie,
      startDateT: history[0]?.start.toISOString() ?? null,
      endDateT: (isDone && periods.at(-1)?.end.toISOString()) || null,
      deadlineDateT: deadline === undefined ? null : moment(deadline, '17:00'),
      duration: periods.reduce((sum, { start, end }) => sum + (+end - +start) / 1000, 0),
      createdOn: moment(row.opened, '08:00'),
    };
  }),
  [models.Timer]: worked.map(({ id, row }) => ({
    id,
    ticket: id,
    assignedToUser: row.assigned,
    statusSelect: row.running ? 1 : 0,
  })),
  [models.TimerHistory]: worked.flatMap(({ id, history }) =>
    history.map(({ start, end }) => ({
      timer: id,
      startDateT: start.toISOString(),
      endDateT: end?.toISOString() ?? null,
    })),
  ),
};
