import { perSession } from '../server/openSession';
import { noteWrite } from '../server/writesUnderWay';
import { Subscribers } from '../values/Subscribers';
import { isDone } from './createServerAction';

const PAUSE_MS = 2_000;

export type TapTarget<Completed = any> = {
  /** Of the record as the user sees it. */
  version?: number;
  /**
   * Changes the record by the taps and gives the completed action. It gets the one of the write
   * before if it had to wait for that one: what it has read is newer than what the screen shows.
   */
  write: (count: number, before?: Completed) => Promise<Completed>;
};

type Run = { areAllDone: boolean; completed?: unknown };

type Taps = {
  target: TapTarget;
  waiting: number;
  sent?: { count: number; version?: number };
  timer?: ReturnType<typeof setTimeout>;
  underWay?: Promise<Run>;
  /** Once nothing of it is left to send. */
  end?: () => void;
};

/**
 * Makes one change of the quick taps on a record: after a pause, and after the change before. It
 * outlives the cards that are tapped, and a logout sends what waits; components use it through
 * `useTaps`.
 */
export class TapCounter {
  private readonly getTaps = perSession(() => new Map<number, Taps>());
  private readonly subscribers = new Subscribers<void>();

  readonly register = (callback: () => void) => this.subscribers.add(callback);

  /** The taps that the record doesn't hold yet: its next version does. */
  getCount(id: number, version?: number): number {
    const { waiting = 0, sent } = this.getTaps().get(id) ?? {};
    return sent && sent.version === version ? waiting + sent.count : waiting;
  }

  /** Whether taps on the record wait to be sent or answered. */
  isAtWork(id: number): boolean {
    const { waiting = 0, underWay } = this.getTaps().get(id) ?? {};
    return waiting !== 0 || underWay !== undefined;
  }

  add(id: number, change: number, target: TapTarget): void {
    const taps: Taps = this.getTaps().get(id) ?? { target, waiting: 0 };
    this.getTaps().set(id, taps);
    clearTimeout(taps.timer);
    taps.target = target;
    taps.waiting += change;
    taps.end?.();
    taps.end = noteWrite(() => this.send(id));
    taps.timer = setTimeout(() => this.send(id), PAUSE_MS);
    this.subscribers.notify();
  }

  /** Tells how the record is shown and written by now. */
  renew(id: number, target: TapTarget): void {
    const taps = this.getTaps().get(id);
    if (!taps) return;
    taps.target = target;
    if (taps.sent?.version !== target.version) taps.sent = undefined;
  }

  /** Sends at once what waits. Tells whether all taps have arrived. */
  async send(id: number): Promise<boolean> {
    const taps = this.getTaps().get(id);
    if (!taps) return true;
    clearTimeout(taps.timer);
    const run = this.sendAfter(taps.underWay, taps);
    taps.underWay = run;
    const { areAllDone } = await run;
    if (taps.underWay === run) {
      taps.underWay = undefined;
      if (taps.waiting === 0) taps.end?.();
    }
    return areAllDone;
  }

  async sendAll(): Promise<boolean> {
    const sent = await Promise.all([...this.getTaps().keys()].map((id) => this.send(id)));
    return !sent.includes(false);
  }

  /** Forgets the taps of a record that is being removed. */
  drop(id: number): void {
    const taps = this.getTaps().get(id);
    if (!taps) return;
    Object.assign(taps, { waiting: 0, sent: undefined });
    this.subscribers.notify();
  }

  dropAll(): void {
    for (const id of this.getTaps().keys()) this.drop(id);
  }

  private async sendAfter(earlierRun: Promise<Run> | undefined, taps: Taps): Promise<Run> {
    const earlier = (await earlierRun) ?? { areAllDone: true };
    const { waiting: count, target } = taps;
    if (count === 0) return earlier;

    taps.waiting = 0;
    taps.sent = { count, version: target.version };
    const completed = await target.write(count, earlier.completed);
    const isSent = isDone(completed);
    if (!isSent) taps.sent = undefined;
    this.subscribers.notify();
    return { areAllDone: earlier.areAllDone && isSent, completed };
  }
}
