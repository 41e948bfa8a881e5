/*
 * Builds the activity feed of a project from stored notifications about the project itself and its
 * tasks. Messages are filtered to one month, sorted, and grouped first by day and then by the
 * record they concern. The order of that sort carries through to the days, the groups and the
 * entries.
 */
import type { ServiceCall } from '../../http/routes.ts';
import { tracksOf } from './history.ts';
import { statuses } from './lists.ts';
import { models } from './models.ts';

/**
 * Months count from 0, hence the + 1: the fifth of March starts with 03/05, followed by the year.
 * The day is that of the server's local time.
 */
const dayText = (date: Date): string =>
  [date.getMonth() + 1, date.getDate(), date.getFullYear()]
    .map((part) => String(part).padStart(2, '0'))
    .join('/');

const classOfStatus: Record<string, string> = {
  [statuses.done]: 'success',
  [statuses.cancelled]: 'danger',
};

/** The changes of a project and its tasks in the month before a day, by days, the latest first. */
export function previousActivities({ database, body }: ServiceCall) {
  const { id, startDate } = body.data.context;
  const end = new Date(startDate);
  // A copy is needed because setMonth changes the date in place, and end must stay where it is.
  const start = new Date(end);
  start.setMonth(start.getMonth() - 1);

  const messages = database
    .all(models.MailMessage)
    .filter(({ type, relatedModel, relatedId, createdOn }) => {
      const date = new Date(createdOn);
      // The window includes its start but not its end, so feeds for adjoining periods do not
      // repeat a message lying on the boundary.
      if (type !== 'notification' || date < start || date >= end) return false;
      if (relatedModel === models.Project) return relatedId === id;
      return (
        relatedModel === models.ProjectTask &&
        database.find(models.ProjectTask, relatedId)?.project === id
      );
    })
    .sort((left, right) => right.createdOn.localeCompare(left.createdOn));

  // Keys like these keep the order in which they are added, so filling the object from the latest
  // message on puts the latest day first.
  const days: Record<string, Array<Record<string, object[]>>> = {};
  for (const message of messages) {
    const { relatedModel, relatedId, author, createdOn } = message;
    const tracks = tracksOf(message);
    // The track holds the status id as text, so '5' gives the success class. Messages without a
    // status change fall back to 'info'.
    const status = tracks.find(({ name }) => name === 'status')?.value ?? '';
    const entry = {
      user: database.get(models.User, author).fullName,
      userId: author,
      time: createdOn,
      title: database.get(relatedModel, relatedId).fullName,
      modelName: relatedModel === models.Project ? 'Project' : 'Task',
      utilityClass: classOfStatus[status] ?? 'info',
      activity: { tracks },
    };
    const date = dayText(new Date(createdOn));
    days[date] ??= [];
    const groups = days[date];
    const key = `${relatedModel}:${relatedId}`;
    // A day holds a list of objects with one key each, the key naming a record; later messages on
    // the same record that day join its object.
    const group = groups.find((known) => key in known);
    if (group) group[key].push(entry);
    else groups.push({ [key]: [entry] });
  }
  return { values: { $activityList: [days] } };
}
