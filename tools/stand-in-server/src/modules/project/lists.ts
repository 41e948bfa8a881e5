/*
 * Holds the short reference lists of the project module, such as statuses, priorities, categories
 * and tags, together with constants for their ids. Other files refer to entries through the
 * constants, while most rows get their ids from their position, so the two have to be kept in
 * step.
 */
import type { Records, Row } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

/**
 * The id is the position counted from 1: 'Low' and 'Normal' become 1 and 2. Inserting a name
 * anywhere but at the end shifts the ids after it, away from their constants.
 */
const named = (...names: string[]): Row[] => names.map((name, index) => ({ id: index + 1, name }));

export const projectStatuses = { planned: 1, inProgress: 2, onHold: 3, completed: 4 };
/**
 * These numbers follow the order of the task status rows below, and task records and histories
 * store them.
 */
export const statuses = { new: 1, inProgress: 2, waiting: 3, inReview: 4, done: 5, cancelled: 6 };
export const priorities = { low: 1, normal: 2, high: 3, urgent: 4 };
export const categories = { development: 1, purchase: 2, installation: 3, paperwork: 4 };
export const sections = { design: 1, workshop: 2, onSite: 3 };
export const linkTypes = { blocks: 1, relatesTo: 2 };
export const tags = { safety: 1, supplier: 2, quickWin: 3, clientWaits: 4, export: 5 };

/**
 * The key new is a reserved word and cannot name a variable, hence isNew, which is an id and not a
 * flag.
 */
const { new: isNew, inProgress, waiting, inReview, done, cancelled } = statuses;

/** The steps that a task of each category goes through. */
const categorySteps = [
  [isNew, inProgress, inReview, done],
  [isNew, waiting, done, cancelled],
  [isNew, inProgress, waiting, done],
  [isNew, done],
];

/**
 * Some fields are derived. Project statuses get sequences 10, 20, 30 and 40. A task status is
 * completed when its default progress is 100, so cancelled tasks count as completed just like done
 * ones and are left out of the open tasks in the report. Categories take their steps by position:
 * the second, Purchase, gets statuses 1, 3, 5 and 6, so categorySteps must keep the order of the
 * names.
 */
export const lists: Records = {
  [models.ProjectStatus]: named('Planned', 'In progress', 'On hold', 'Completed').map((status) => ({
    ...status,
    sequence: (status.id as number) * 10,
    isCompleted: status.id === projectStatuses.completed,
  })),
  [models.TaskStatus]: [
    ['New', 0],
    ['In progress', 30],
    ['Waiting', 50],
    ['In review', 80],
    ['Done', 100],
    ['Cancelled', 100],
  ].map(([name, defaultProgress], index) => ({
    id: index + 1,
    name,
    defaultProgress,
    isCompleted: defaultProgress === 100,
  })),
  [models.ProjectPriority]: named('Low', 'Normal', 'High', 'Urgent'),
  [models.ProjectTaskCategory]: named('Development', 'Purchase', 'Installation', 'Paperwork').map(
    (category, index) => ({ ...category, projectTaskStatusSet: categorySteps[index] }),
  ),
  [models.ProjectTaskSection]: named('Design', 'Workshop', 'On site'),
  [models.ProjectTaskLinkType]: named('Blocks', 'Relates to'),
  [models.Site]: [
    { id: 1, name: 'Nantes workshop', fullName: 'NTE - Nantes workshop' },
    { id: 2, name: 'La Rochelle depot', fullName: 'LRH - La Rochelle depot' },
  ],
  [models.Tag]: [
    { id: tags.safety, name: 'Safety', colorSelect: 'red' },
    { id: tags.supplier, name: 'Supplier', colorSelect: 'blue' },
    { id: tags.quickWin, name: 'Quick win', colorSelect: 'lightGreen' },
    { id: tags.clientWaits, name: 'Client waits', colorSelect: 'orange' },
    // For the other company alone.
    { id: tags.export, name: 'Export', colorSelect: 'purple', companySet: [2] },
  ],
};
