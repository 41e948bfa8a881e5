/*
 * Works out which fields of a task changed and keeps the result as notification messages. A
 * message body is JSON text holding the tracks, and tracksOf reads them back, so earlier values
 * can be recovered from the messages alone. The same functions produce the starting history: one
 * creation message per project and, for each task, its creation and possibly one later change.
 */
import type { StoredRecord } from '../../database/Database.ts';
import { day } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { people, users } from '../base/users.ts';
import { lists, statuses } from './lists.ts';
import { models } from './models.ts';
import { projects } from './projects.ts';
import { tasks } from './tasks.ts';

type Track = {
  name: string;
  title: string;
  value: string;
  displayValue: string;
  oldValue: string;
  oldDisplayValue: string;
};

/**
 * Keyed by field name. When filled from several messages a later track replaces an earlier one, so
 * the messages must come oldest first.
 */
type Known = Map<string, Pick<Track, 'value' | 'displayValue'>>;

type Find = (model: string, id: number) => Row | undefined;

/** The fields of a task whose changes the history tells. */
const tracked: Array<[name: string, title: string, model?: string]> = [
  ['name', 'Subject'],
  ['status', 'Status', models.TaskStatus],
  ['priority', 'Priority', models.ProjectPriority],
  ['assignedTo', 'Assigned to', models.User],
  ['progress', 'Progress'],
  ['taskEndDate', 'Due date'],
];

const nothing = { value: '', displayValue: '' };

/**
 * Compares values as text, with null and undefined both as ''. Progress going from 0 to 30 gives a
 * track from '0' to '30'. Against an empty map every filled field counts as changed, including a
 * progress of 0, while an absent due date yields nothing.
 */
export function changesOf(task: Row, known: Known, find: Find): Track[] {
  return tracked.flatMap(([name, title, model]) => {
    const old = known.get(name) ?? nothing;
    const value = String(task[name] ?? '');
    if (value === old.value) return [];
    // Fields that refer to a model show the name of the record instead of its id; a cleared
    // reference stays empty.
    const displayValue = model && value ? String(find(model, Number(value))?.name) : value;
    return [
      {
        name,
        title,
        value,
        displayValue,
        oldValue: old.value,
        oldDisplayValue: old.displayValue,
      },
    ];
  });
}

/**
 * Expects a body written by notification; text that is not JSON makes the parse throw.
 */
export const tracksOf = ({ body }: Row): Track[] => JSON.parse(String(body)).tracks;

/** What a task's fields held after the last change that its history tells. */
export const lastKnown = (messages: StoredRecord[]): Known =>
  new Map(messages.flatMap(tracksOf).map((track) => [track.name, track]));

export const notification = (
  relatedModel: string,
  relatedId: number,
  author: unknown,
  subject: string,
  tracks: Track[],
) => ({
  relatedModel,
  relatedId,
  author,
  subject,
  type: 'notification',
  files: [],
  body: JSON.stringify({ title: subject, tracks, tags: [] }),
});

/**
 * Looks into the starting records, not a database, because the history is built while the module
 * loads. Users and the lists cover each model that the tracked fields name.
 */
const find: Find = (model, id) => ({ ...users, ...lists })[model].find((row) => row.id === id);

/** Tasks begin as new ones; what has become of them was a later change. */
function taskHistory(task: (typeof tasks)[number]): Row[] {
  // Rewinds the task to its beginning, so that the difference between this and its present state
  // can be told as a later change.
  const start = { ...task, status: statuses.new, progress: 0 };
  const created = changesOf(start, new Map(), find);
  const message = (subject: string, tracks: Track[], createdOn: string) => ({
    ...notification(models.ProjectTask, task.id, task.assignedTo, subject, tracks),
    createdOn,
  });
  // Stays empty for a task that is still new and without progress, which then has only its
  // creation message.
  const later = changesOf(task, new Map(created.map((track) => [track.name, track])), find);
  // A task past its due date was changed on that date, any other one yesterday. A missing date
  // becomes the text 'undefined', which sorts after digits and so counts as not over.
  const isOver = String(task.taskEndDate) < day(0);
  const changedOn = new Date(`${isOver ? task.taskEndDate : day(-1)}T15:10`).toISOString();
  return [
    message('Task created', created, task.createdOn),
    ...(later.length > 0 ? [message('Task updated', later, changedOn)] : []),
  ];
}

export const history: Records = {
  [models.MailMessage]: [
    ...projects.map(({ id, createdOn }) => ({
      ...notification(models.Project, id, people.demo, 'Project created', []),
      createdOn,
    })),
    ...tasks.flatMap(taskHistory),
  ],
};
