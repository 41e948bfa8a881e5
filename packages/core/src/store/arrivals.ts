/** When each answer came. */
const arrivals = new WeakMap<object, number>();

/** Longer than a screen takes to close after its record was saved and read. */
const JUST_MS = 3000;

export function noteArrival(answer: unknown) {
  if (typeof answer === 'object' && answer !== null) arrivals.set(answer, Date.now());
}

/** Whether the record has come from the server right now: nobody has to ask for it again. */
export const hasJustArrived = (record: unknown): boolean =>
  Date.now() - (arrivals.get(record as object) ?? 0) < JUST_MS;
