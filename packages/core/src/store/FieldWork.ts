import type { TextKey } from '../translations/TextTable';
import { failureToJson } from '../values/failures';
import { Subscribers } from '../values/Subscribers';

/** Why a save can't go yet. The text follows the name of the field: "could not be sent". */
export type Hindrance = {
  message: TextKey;
  values?: Record<string, unknown>;
  /** It is told once: who saves again means it. */
  canBePassed?: boolean;
};

/** Ends what is under way in a field and hands its value over, or tells why that can't be. */
export type FinishField = () => Promise<Hindrance | undefined>;

type FieldTask = { field: string; finish: FinishField };
export type HeldField = Hindrance & { field: string };

async function finishTask({ field, finish }: FieldTask): Promise<HeldField | undefined> {
  try {
    const hindrance = await finish();
    return hindrance && { ...hindrance, field };
  } catch (failure) {
    console.error(`The field ${field} cannot be finished:`, failureToJson(failure));
    return { field, message: 'Base_FieldUnfinished' };
  }
}

/** What the fields of one record are doing, so that its save takes it along. */
export class FieldWork {
  private tasks: readonly FieldTask[] = [];
  private busyFields: readonly string[] = [];
  private heldFields: readonly HeldField[] = [];
  private saveCount = 0;
  private subscribers = new Subscribers<void>();

  subscribe = (callback: () => void) => this.subscribers.add(callback);

  /** The fields that have something under way. */
  getBusyFields = () => this.busyFields;

  /** What the field has held the last save back by, for as long as that lasts. */
  getHindrance = (field: string): Hindrance | undefined =>
    this.heldFields.find((held) => held.field === field);

  /** Gives the function that says that it has ended. */
  add(field: string, finish: FinishField): () => void {
    const task = { field, finish };
    this.change([...this.tasks, task], this.heldFields);
    return () =>
      this.change(
        this.tasks.filter((other) => other !== task),
        this.heldFields.filter((held) => held.field !== field),
      );
  }

  getAreFieldsTaken = () => this.saveCount > 0;

  /** Notes that a write has taken the fields' values; gives its end. */
  takeFields(): () => void {
    this.changeSaveCount(1);
    return () => this.changeSaveCount(-1);
  }

  /** Waits until all of it has ended, and gives what keeps the record from being saved. */
  async finish(): Promise<readonly HeldField[]> {
    const held: HeldField[] = [];
    const asked = new Set<string>();
    // While the save waits, the user may begin something in another field.
    for (let tasks = this.tasks; tasks.length > 0; ) {
      for (const { field } of tasks) asked.add(field);
      const found = await Promise.all(tasks.map(finishTask));
      held.push(...found.filter((field) => field !== undefined));
      tasks = this.tasks.filter(({ field }) => !asked.has(field));
    }
    const told = this.heldFields.map((field) => JSON.stringify(field));
    // What the user has given up meanwhile has ended, too.
    this.change(
      this.tasks,
      held.filter(({ field }) => this.busyFields.includes(field)),
    );
    const isPassed = held.every(
      (field) => field.canBePassed && told.includes(JSON.stringify(field)),
    );
    return isPassed ? [] : held;
  }

  private changeSaveCount(change: number) {
    this.saveCount += change;
    this.subscribers.notify();
  }

  private change(tasks: readonly FieldTask[], heldFields: readonly HeldField[]) {
    this.tasks = tasks;
    this.busyFields = [...new Set(tasks.map(({ field }) => field))];
    this.heldFields = heldFields;
    this.subscribers.notify();
  }
}
