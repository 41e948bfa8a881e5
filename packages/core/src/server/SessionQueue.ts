import { perSession, watchSession } from './openSession';
import { noteWrite } from './writesUnderWay';

/**
 * Runs what it is given one after the other. Each session has a queue of its own: what waits in it
 * ends with the session, and keeps nobody waiting in the next. A logout waits for the writes.
 */
export class SessionQueue {
  private readonly getQueue = perSession(() => ({ last: Promise.resolve() as Promise<unknown> }));

  /** Gives what the task results in; nothing if its turn hasn't come before the session's end. */
  add<Result>(
    task: () => Promise<Result> | Result,
    { isRead = false } = {},
  ): Promise<Result | undefined> {
    const queue = this.getQueue();
    const isSameSession = watchSession();
    const run = queue.last.then(() => (isSameSession() ? task() : undefined));
    const endWrite = isRead ? () => {} : noteWrite(() => run);
    queue.last = run.catch(() => {}).then(endWrite);
    return run;
  }
}
