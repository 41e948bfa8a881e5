import { localTime, moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { contactOf } from './contactOf.ts';
import { contractOf } from './contracts.ts';
import { equipmentNamed } from './equipment.ts';
import { minutesAgo } from './minutesAgo.ts';
import { models } from './models.ts';
import { finished, planned, started, suspended } from './statuses.ts';

const types = { repair: 1, service: 2, installation: 3 };
const { demo, marie, tom } = people;

type InterventionRow = {
  /** Days from today, and the hour. */
  planned: [number, string];
  client: number;
  type: number;
  assigned: number;
  description: string;
  equipment: string[];
  status?: number;
  /** Minutes of work that count already. */
  spent?: number;
  /** Minutes since the work began, or began again. */
  running?: number;
  isUrgent?: true;
};

const rows: InterventionRow[] = [
  {
    planned: [0, '07:30'],
    client: 5,
    type: types.repair,
    assigned: demo,
    description: 'Dock 3 doesn’t release bikes. The key of the terminal is at the town hall.',
    equipment: ['Dock 3', 'Payment terminal', 'Battery box'],
    isUrgent: true,
  },
  {
    planned: [0, '09:00'],
    client: 1,
    type: types.service,
    assigned: demo,
    description: 'Yearly service of the truing machine. Bring the gauges.',
    equipment: ['Wheel truing machine', 'Compressor'],
    status: started,
    spent: 25,
    running: 8,
  },
  {
    planned: [0, '13:30'],
    client: 6,
    type: types.installation,
    assigned: demo,
    description: 'Second battery for the bike with electric assist.',
    equipment: ['Bike with electric assist'],
  },
  {
    planned: [0, '08:00'],
    client: 5,
    type: types.service,
    assigned: marie,
    description: 'Brakes and lights of the bikes that came back from the quay.',
    equipment: ['City bike 01', 'City bike 02', 'City bike 03'],
    status: suspended,
    spent: 50,
  },
  {
    planned: [0, '14:00'],
    client: 2,
    type: types.repair,
    assigned: marie,
    description: 'Two rental bikes with a bent hanger.',
    equipment: ['Touring bike 01', 'Touring bike 03'],
    isUrgent: true,
  },
  {
    planned: [0, '10:00'],
    client: 3,
    type: types.repair,
    assigned: tom,
    description: 'The frame jig has play in the rear clamp.',
    equipment: ['Frame jig'],
    status: started,
    running: 35,
  },
  {
    planned: [0, '15:30'],
    client: 7,
    type: types.installation,
    assigned: tom,
    description: 'Put up two repair stands in the new shop.',
    equipment: [],
  },
  {
    planned: [-1, '09:00'],
    client: 5,
    type: types.repair,
    assigned: demo,
    description: 'Display of the payment terminal exchanged.',
    equipment: ['Payment terminal'],
    status: finished,
    spent: 95,
    isUrgent: true,
  },
  {
    planned: [-1, '14:00'],
    client: 5,
    type: types.service,
    assigned: marie,
    description: 'Batteries measured.',
    equipment: ['Battery box'],
    status: finished,
    spent: 40,
  },
  {
    planned: [-1, '10:30'],
    client: 1,
    type: types.repair,
    assigned: tom,
    description: 'Hose of the compressor exchanged.',
    equipment: ['Compressor'],
    status: finished,
    spent: 30,
  },
  {
    planned: [-6, '08:30'],
    client: 1,
    type: types.repair,
    assigned: demo,
    description: 'New brake pads on the cargo bike.',
    equipment: ['Cargo bike for test rides'],
    status: finished,
    spent: 65,
  },
  {
    planned: [-30, '08:30'],
    client: 5,
    type: types.installation,
    assigned: demo,
    description: 'Docks 1 to 3 put up and connected.',
    equipment: ['Dock 1', 'Dock 2', 'Dock 3'],
    status: finished,
    spent: 410,
  },
  {
    planned: [1, '08:00'],
    client: 5,
    type: types.installation,
    assigned: demo,
    description: 'Connect dock 4 in front of the railway station.',
    equipment: ['Dock 4'],
  },
  {
    planned: [1, '09:30'],
    client: 2,
    type: types.service,
    assigned: marie,
    description: 'Service of the rental fleet before the season.',
    equipment: ['Touring bike 01', 'Touring bike 02', 'Touring bike 03', 'Touring bike 04'],
  },
  {
    planned: [2, '10:00'],
    client: 4,
    type: types.repair,
    assigned: tom,
    description: 'Measure the frames that came back.',
    equipment: [],
  },
  {
    planned: [3, '13:00'],
    client: 1,
    type: types.repair,
    assigned: demo,
    description: 'Seal the spray booth.',
    equipment: ['Spray booth'],
  },
  {
    planned: [4, '08:30'],
    client: 5,
    type: types.service,
    assigned: marie,
    description: 'Monthly round through the depot.',
    equipment: ['City bike 04', 'City bike 05', 'City bike 09'],
  },
  {
    planned: [0, '07:00'],
    client: 3,
    type: types.repair,
    assigned: tom,
    description: 'The gears of the new touring bike slip: see ticket T00015.',
    equipment: ['Touring bike for the shop'],
    status: finished,
    spent: 45,
  },
  {
    planned: [0, '16:30'],
    client: 3,
    type: types.repair,
    assigned: marie,
    description: 'Look at what the shop says about the bikes that came today.',
    equipment: [],
  },
];

export const visits = rows.map((row, index) => ({
  id: index + 1,
  status: row.status ?? planned,
  equipment: row.equipment.map(equipmentNamed),
}));

/** A moment of the day before the visit, from which the guaranteed times count. */
const requestedOn = ({ planned: [offset] }: InterventionRow) => moment(offset - 1, '16:00');

export const interventions: Records = {
  [models.InterventionType]: [
    { id: types.repair, name: 'Repair' },
    { id: types.service, name: 'Service' },
    { id: types.installation, name: 'Installation' },
  ],
  [models.CustomerRequest]: rows.map((row, index) => {
    const { status = planned } = visits[index];
    const [offset] = row.planned;
    return {
      id: index + 1,
      requestDateTime: requestedOn(row),
      maxGitDateTime: moment(offset, '12:00'),
      maxGrtDateTime: moment(offset + 1, '16:00'),
      realGit: status === planned ? null : 17,
      realGrt: status === finished ? 20 : null,
      onCallManagement: row.isUrgent ?? false,
    };
  }),
  [models.Intervention]: rows.map((row, index) => {
    const { id, status, equipment } = visits[index];
    const plannedStart = moment(...row.planned);
    const { spent = 0, running } = row;
    const begun = running ? minutesAgo(running + spent) : new Date(plannedStart);
    return {
      id,
      sequence: `INT${String(id).padStart(5, '0')}`,
      statusSelect: status,
      deliveredPartner: row.client,
      contact: contactOf(row.client),
      address: row.client,
      interventionType: row.type,
      assignedTo: row.assigned,
      description: row.description,
      contract: contractOf(row.client),
      customerRequest: id,
      equipmentSet: equipment,
      planifStartDateTime: plannedStart,
      startDateTime: status === planned ? null : localTime(begun),
      totalDuration: spent * 60,
      lastStartDateTime:
        status === planned ? null : localTime(running ? minutesAgo(running) : begun),
      createdOn: requestedOn(row),
      updatedOn: running ? minutesAgo(running).toISOString() : moment(-1, '18:00'),
    };
  }),
};
