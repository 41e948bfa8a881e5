import { useState } from 'react';
import { useIsFocused } from '../screens/useIsFocused';

/** What has brought a list to read its rows again: another object each time. */
export type Reread = {
  /** The user has come back to them, and hasn't asked for anything. */
  isReturn?: boolean;
  [ofRecord: string]: unknown;
};

/** The return or refresh since which each search was sent; none while its screen opens. */
const rereads = new WeakMap<object, Reread | undefined>();

export const noteReread = (search: object, reread: Reread | undefined) =>
  rereads.set(search, reread);

let refresh: Reread | undefined;

/** For a record that its header refreshes: the list below is read once the record has come. */
export const noteRefresh = () => {
  refresh = {};
};

export function takeRefresh() {
  const taken = refresh;
  refresh = undefined;
  return taken;
}

/**
 * Another object once a list's rows were read after a return or refresh: what hangs on them may have
 * changed, also where they are the same. `answered` is the search that they answer.
 */
export function useReread(answered: object | undefined): Reread | undefined {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState({ answered, reread: undefined as Reread | undefined });
  if (seen.answered !== answered) {
    // The screen in front may show the same list.
    const reread = isFocused && answered ? rereads.get(answered) : undefined;
    setSeen({ answered, reread: reread ?? seen.reread });
  }
  return seen.reread;
}
