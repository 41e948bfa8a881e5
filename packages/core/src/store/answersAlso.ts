type Search = Record<string, unknown>;

const isNoLimit = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && value.length === 0);

/** Which part of the rows is asked for, and of which state, is no other question. */
const isAside = (name: string) => /^pages?$|version$/i.test(name);

/**
 * Whether rows that were found for one search are right for another, too: it sets the same limits, or
 * fewer of them. A read after a write knows neither the typed text nor the filters.
 */
export function answersAlso(shown: object | null | undefined, asked: object | null | undefined) {
  if (!shown) return false;
  return Object.entries(asked ?? {}).every(
    ([name, value]) =>
      isAside(name) ||
      isNoLimit(value) ||
      JSON.stringify((shown as Search)[name]) === JSON.stringify(value),
  );
}

/** Whether two searches ask for the same rows, whichever part of them. */
export const asksTheSame = (one?: object | null, other?: object | null) =>
  answersAlso(one, other) && answersAlso(other, one);
