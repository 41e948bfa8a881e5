const DAY_MS = 86_400_000;

/** The same clock reading in a zone that never changes its clocks. */
const toSteadyClock = (date: Date) => date.getTime() - date.getTimezoneOffset() * 60_000;

/** The number of days from the first to the second, both counted. */
export const diffDate = (first: Date, second: Date): number =>
  Math.trunc((toSteadyClock(second) - toSteadyClock(first)) / DAY_MS) + 1;
