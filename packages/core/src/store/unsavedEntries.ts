import { perSession } from '../server/openSession';

type Entry = {
  /** Its route; what outlives all screens has none. */
  screen?: { key: string; name: string };
  isUnsaved: () => boolean;
  /** What the user knows it by, where that isn't the title of its screen. */
  getNames?: () => string[];
};

const getEntries = perSession(() => new Set<Entry>());

/** Whoever leaves the entry's screen or logs out is asked first while `isUnsaved`; gives its end. */
export function noteEntry(entry: Entry): () => void {
  const entries = getEntries();
  entries.add(entry);
  return () => {
    entries.delete(entry);
  };
}

export const getEntriesOf = (screenKey?: string): Entry[] =>
  [...getEntries()].filter(({ screen }) => screen?.key === screenKey);

/** What would be lost with the session. */
export const getUnsavedEntries = (): Entry[] =>
  [...getEntries()].filter(({ isUnsaved }) => isUnsaved());
