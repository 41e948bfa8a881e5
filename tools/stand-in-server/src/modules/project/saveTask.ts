/*
 * Completes a task after it was stored: number, full name and progress first, then a message with
 * what changed. The earlier messages serve as the memory of the former values, so the changes are
 * found by comparing the task with them.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { changesOf, lastKnown, notification } from './history.ts';
import { models } from './models.ts';

function nextNumber({ database }: ServiceCall, project: StoredRecord): string {
  // Takes the highest number, not the count, so gaps stay open. For the code ASSIST, a ticket
  // ASSIST-BAT-1 also passes the filter, but its rest "BAT-1" is no number and counts as 0.
  // Without tickets the first number is 1.
  const numbers = database
    .all(models.ProjectTask)
    .filter((task) => task.ticketNumber?.startsWith(`${project.code}-`))
    .map((task) => Number(task.ticketNumber.slice(project.code.length + 1)) || 0);
  return `${project.code}-${Math.max(0, ...numbers) + 1}`;
}

/** Numbers a new task, lets the progress follow the status, and writes the history. */
export function afterTaskSave(call: ServiceCall, task: StoredRecord): void {
  const { database, user } = call;
  // Bound, because it is handed on as a bare function.
  const find = database.find.bind(database);
  const messages = database
    .all(models.MailMessage)
    .filter(
      ({ type, relatedModel, relatedId }) =>
        type === 'notification' && relatedModel === models.ProjectTask && relatedId === task.id,
    );
  const known = lastKnown(messages);
  const { selectAutoProgressOnProjectTask } = database.get(models.AppProject, 1);
  const status = database.find(models.TaskStatus, task.status);
  const hadStatus = known.get('status')?.value === String(task.status ?? '');
  const hadProgress = (known.get('progress')?.value || '0') === String(task.progress ?? 0);
  // The progress follows only a changed status, and only if this save left the progress alone: a
  // new status 4 turns 0 into 80, while a typed 85 stays.
  const followsStatus = selectAutoProgressOnProjectTask && status && !hadStatus && hadProgress;

  const project = database.find(models.Project, task.project);
  const ticketNumber = task.ticketNumber ?? (project && nextNumber(call, project));
  const fullName = [ticketNumber, task.name].filter(Boolean).join(' ');
  const progress = followsStatus ? status.defaultProgress : task.progress;
  if (fullName !== task.fullName || progress !== task.progress) {
    database.update(models.ProjectTask, task.id, { ticketNumber, fullName, progress });
  }

  const tracks = changesOf(task, known, find);
  // A save that changes nothing tracked leaves no message.
  if (tracks.length === 0) return;
  const subject = messages.length > 0 ? 'Task updated' : 'Task created';
  database.insert(
    models.MailMessage,
    notification(models.ProjectTask, task.id, user.id, subject, tracks),
  );
}
