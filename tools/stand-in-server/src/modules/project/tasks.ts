/*
 * Holds the tasks that the server starts with, their French names, the links between them and the
 * versions they aim at. The rows are written by project, in a short form with days counted from
 * today; when the module loads, one loop turns them into full records and fills the translations
 * in the same pass. The links look up tasks by name, so they can be built only after that loop.
 * Ids and ticket numbers come from the order of the rows, so a task put in the middle shifts those
 * that follow.
 */
import type { Translations } from '../../database/recordReply.ts';
import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { categories, linkTypes, lists, priorities, sections, statuses, tags } from './lists.ts';
import { models } from './models.ts';
import { projectIds, projects } from './projects.ts';

/**
 * The short form of a task. Fields with a meaning of their own here are turned into record fields
 * by the loop below; the others go into the record under the name they have.
 */
type TaskRow = {
  name: string;
  /**
   * Goes into the translations only, not into the record.
   */
  french: string;
  assignedTo: number;
  /**
   * Left out, the task is new. The status also gives the progress, unless the row states one.
   */
  status?: number;
  /** Days from today. */
  from: number;
  /**
   * Serves as the deadline too when the row has none.
   */
  to: number;
  /** The name of the task that this one is a part of. */
  partOf?: string;
  /**
   * Lets a row carry further fields of the record, such as tagSet or targetVersion. The type
   * checker therefore doesn't notice a misspelt optional field, and what is read this way has to
   * be cast.
   */
  [field: string]: unknown;
};

const { demo, marie, tom, lea } = people;
const { development, purchase, installation, paperwork } = categories;
const { design, workshop, onSite } = sections;
const { low, high, urgent } = priorities;

/** The hours and expenses of the people name these activities. */
const rows: Array<[project: number, tasks: TaskRow[]]> = [
  [
    projectIds.electricAssist,
    [
      {
        name: 'Choose the motor',
        french: 'Choisir le moteur',
        assignedTo: demo,
        status: statuses.done,
        from: -78,
        to: -50,
        projectTaskCategory: purchase,
        projectTaskSection: design,
        targetVersion: 1,
        tagSet: [tags.supplier],
        description:
          '<p>Three suppliers, 250 W, under 3 kg. The <b>hub motor</b> won: it fits every frame.</p>',
      },
      {
        name: 'Bracket for the battery',
        french: 'Support de batterie',
        assignedTo: demo,
        status: statuses.inProgress,
        progress: 60,
        priority: high,
        from: -12,
        to: 3,
        deadline: 7,
        projectTaskSection: workshop,
        targetVersion: 1,
        tagSet: [tags.safety, tags.quickWin],
        description: '<p>Holds 3.5 kg on cobbles. Bolts from the bottle cage only.</p>',
        internalDescription: '<p>The last sample cracked at the weld. Ask Tom for the jig.</p>',
      },
      {
        name: 'Draw the bracket',
        french: 'Dessiner le support',
        partOf: 'Bracket for the battery',
        assignedTo: tom,
        status: statuses.done,
        from: -12,
        to: -8,
        projectTaskSection: design,
      },
      {
        name: 'Shake the bracket for 100 hours',
        french: 'Secouer le support pendant 100 heures',
        partOf: 'Bracket for the battery',
        assignedTo: demo,
        priority: urgent,
        from: -2,
        to: 3,
        projectTaskSection: workshop,
        tagSet: [tags.safety],
      },
      {
        name: 'Test ride with twenty clients',
        french: 'Essai avec vingt clients',
        assignedTo: marie,
        status: statuses.waiting,
        from: 5,
        to: 20,
        targetVersion: 2,
      },
      {
        name: 'Manual for the workshop',
        french: "Manuel pour l'atelier",
        assignedTo: lea,
        status: statuses.inReview,
        priority: low,
        from: -9,
        to: -1,
        projectTaskCategory: paperwork,
        targetVersion: 2,
      },
      {
        name: 'Solar charger',
        french: 'Chargeur solaire',
        assignedTo: tom,
        status: statuses.cancelled,
        priority: low,
        from: -60,
        to: -40,
      },
    ],
  ],
  [
    projectIds.cityFleet,
    [
      {
        name: 'Deliver the first forty bicycles',
        french: 'Livrer les quarante premiers vélos',
        assignedTo: marie,
        status: statuses.done,
        from: -40,
        to: -21,
        projectTaskCategory: installation,
        projectTaskSection: onSite,
      },
      {
        name: 'Install the station at the Old Port',
        french: 'Installer la station du Vieux-Port',
        assignedTo: demo,
        status: statuses.inProgress,
        priority: urgent,
        from: -6,
        to: 1,
        deadline: 2,
        projectTaskCategory: installation,
        projectTaskSection: onSite,
        targetVersion: 3,
        tagSet: [tags.clientWaits],
        description: '<p>Power is there from 8:00. The key lies at the <b>town hall</b>.</p>',
      },
      {
        name: 'Connect the payment terminal',
        french: 'Raccorder la borne de paiement',
        partOf: 'Install the station at the Old Port',
        assignedTo: tom,
        status: statuses.waiting,
        priority: high,
        from: -1,
        to: 1,
        projectTaskCategory: installation,
        projectTaskSection: onSite,
      },
      {
        name: 'Order spare tyres for the year',
        french: "Commander les pneus de rechange pour l'année",
        assignedTo: demo,
        from: 0,
        to: 8,
        projectTaskCategory: purchase,
        tagSet: [tags.supplier],
      },
      {
        name: 'Agree on the service plan',
        french: "Convenir du plan d'entretien",
        assignedTo: marie,
        from: 2,
        to: 10,
        projectTaskCategory: paperwork,
        targetVersion: 4,
      },
      {
        name: 'App to unlock the bicycles',
        french: 'Application pour déverrouiller les vélos',
        assignedTo: lea,
        status: statuses.inReview,
        from: -25,
        to: 4,
        projectTaskCategory: development,
        targetVersion: 4,
      },
    ],
  ],
  [
    projectIds.newWorkshop,
    [
      { name: 'Find a hall', french: 'Trouver un local', assignedTo: tom, from: -15, to: 20 },
      {
        name: 'Plan the work places',
        french: 'Planifier les postes de travail',
        assignedTo: demo,
        from: 12,
        to: 30,
      },
    ],
  ],
  [
    5002,
    [
      {
        name: 'Dig the cable trench',
        french: 'Creuser la tranchée de câbles',
        assignedTo: tom,
        status: statuses.done,
        from: -18,
        to: -15,
        projectTaskCategory: installation,
        projectTaskSection: onSite,
      },
    ],
  ],
  [
    projectIds.repairs,
    [
      {
        name: 'Gears of the touring bike in Bristol',
        french: 'Vitesses du vélo de randonnée à Bristol',
        assignedTo: tom,
        status: statuses.done,
        from: 0,
        to: 0,
        projectTaskSection: onSite,
      },
      {
        name: 'Set up new bikes at the clients',
        french: 'Régler les vélos neufs chez les clients',
        assignedTo: marie,
        from: 0,
        to: 30,
        projectTaskSection: onSite,
      },
    ],
  ],
];

/**
 * The id minus one is the index, so the status ids must run from 1 without gaps, in the order of
 * the list: status 4 reads the entry at index 3.
 */
const progressOf = (status: number) => lists[models.TaskStatus][status - 1].defaultProgress;

/**
 * Keyed by the English text, so two tasks of the same name would share one translation.
 */
export const taskFrench: Translations = {};

/**
 * Starts empty and is filled by the loop below, which also searches it for parents while it is
 * still growing.
 */
export const tasks: Array<Row & { id: number; name: string; createdOn: string }> = [];

/**
 * Returns the first match, so a name must be unique across all projects, not just within one. It
 * throws on an unknown name, so a misspelt partOf or link stops the module from loading and
 * doesn't leave a task without its relation.
 */
export function taskNamed(name: string) {
  const found = tasks.find((task) => task.name === name);
  if (!found) throw new Error(`No task ${name}`);
  return found;
}

// The task ids run on through all projects: the seven tasks of the first get 1 to 7, and the city
// fleet goes on with 8.
for (const [project, list] of rows) {
  // The project's code starts the ticket numbers, so each project id in the rows has to be in the
  // list of projects.
  const code = projects.find(({ id }) => id === project)?.code;
  // These fields are taken out so that the spread of the rest doesn't copy them into the record. A
  // parent must stand above its parts, since only the tasks already added can be found: "Draw the
  // bracket" comes after "Bracket for the battery".
  for (const [index, { french, partOf, from, to, deadline, ...row }] of list.entries()) {
    // Counts from 1 again in each project, so the second task of the city fleet is FLEET-2.
    // Numbers for tasks saved later go on from the highest of these.
    const ticketNumber = `${code}-${index + 1}`;
    const fullName = `${ticketNumber} ${row.name}`;
    // The default is settled here because the progress needs a status even when the row has none.
    const { status = statuses.new } = row;
    // Both the bare name and the full name get a translation, as either may be shown: "ASSIST-1
    // Choose the motor" becomes "ASSIST-1 Choisir le moteur", with the number unchanged.
    Object.assign(taskFrench, { [row.name]: french, [fullName]: `${ticketNumber} ${french}` });
    // The order of the fields matters. Priority and progress stand before the row, so that the row
    // can replace them: the bracket keeps its progress of 60. The status stands after it and
    // brings in the default. A deadline of 0 days would count, since only a missing one falls back
    // to the end date. A task is created two days before it starts, or two days ago if it starts
    // later than today: from -12 gives -14, from 5 gives -2, so no creation date lies in the
    // future.
    tasks.push({
      id: tasks.length + 1,
      project,
      ticketNumber,
      fullName,
      priority: priorities.normal,
      progress: progressOf(status),
      ...row,
      status,
      parentTask: partOf ? taskNamed(partOf).id : null,
      taskDate: day(from),
      taskEndDate: day(to),
      taskDeadline: day((deadline as number) ?? to),
      createdOn: moment(Math.min(from, 0) - 2),
    });
  }
}

/**
 * Reads from left to right: the first task blocks, or relates to, the second. Both names must
 * match a task exactly.
 */
const link = (from: string, type: number, to: string): Row => ({
  projectTask: taskNamed(from).id,
  projectTaskLinkType: type,
  relatedTask: taskNamed(to).id,
});

/**
 * The versions have fixed ids because the rows name them in targetVersion: the bracket's 1 is
 * "Prototype". A version may serve several projects, as "First series" does for the assist kit and
 * its battery pack.
 */
export const taskRecords: Records = {
  [models.ProjectTask]: tasks,
  [models.ProjectTaskLink]: [
    link('Bracket for the battery', linkTypes.blocks, 'Test ride with twenty clients'),
    link('Bracket for the battery', linkTypes.relatesTo, 'Choose the motor'),
    link('Bracket for the battery', linkTypes.relatesTo, 'Manual for the workshop'),
    link('Install the station at the Old Port', linkTypes.relatesTo, 'Dig the cable trench'),
    link('Connect the payment terminal', linkTypes.blocks, 'App to unlock the bicycles'),
  ],
  [models.ProjectVersion]: [
    { id: 1, title: 'Prototype', projectSet: [projectIds.electricAssist] },
    { id: 2, title: 'First series', projectSet: [projectIds.electricAssist, 5001] },
    { id: 3, title: 'Opening day', projectSet: [projectIds.cityFleet, 5002] },
    { id: 4, title: 'Full season', projectSet: [projectIds.cityFleet] },
  ],
};
