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

const getSaves = perSession(() => new Set<{ screenKey?: string }>());

/** What a save takes along isn't lost with its screen. Gives the end of the save. */
export function noteTakenEntries(screenKey?: string): () => void {
  const saves = getSaves();
  const save = { screenKey };
  saves.add(save);
  return () => {
    saves.delete(save);
  };
}

const getEntriesOf = (screenKey?: string): Entry[] =>
  [...getEntries()].filter(({ screen }) => screenKey === undefined || screen?.key === screenKey);

/** Whether there is anything, on the screen or anywhere, that could turn out to be unsaved. */
export const hasEntries = (screenKey?: string): boolean => getEntriesOf(screenKey).length > 0;

/** Whether anything is entered on the screen that the server hasn't got, also while a save runs. */
export const isFilledIn = (screenKey?: string): boolean =>
  getEntriesOf(screenKey).some(({ isUnsaved }) => isUnsaved());

/** What would be lost with the session, or with one of its screens. */
export function getUnsavedEntries(screenKey?: string): Entry[] {
  const saved = [...getSaves()].map((save) => save.screenKey);
  return getEntriesOf(screenKey).filter(
    ({ screen, isUnsaved }) => !(screen && saved.includes(screen.key)) && isUnsaved(),
  );
}
