import { useStableCallback } from '@yav/ui';
import { useCallback, useEffect, useRef, useState } from 'react';
import { hasFailed } from '../store/createServerAction';
import { useIsFocused } from './useIsFocused';
import { useNavigation } from './useNavigation';

/** What the screen shows beside its record: the rows, and how far their read is. */
export type ShownRecords<Row> = {
  rows: Row[];
  isLoading: boolean;
  /** The last read failed, and there is nothing to show. */
  hasFailed: boolean;
  refresh: () => void;
};

type Source = { id?: unknown } | null | undefined;

type Answer = { source: Source; hasFailed: boolean };

const NO_ROWS: never[] = [];

/** A record that was read anew is still the same: that nothing goes with it stays said meanwhile. */
const isSame = (answered: Source, source: Source) =>
  answered === source || (answered?.id != null && answered.id === source?.id);

/**
 * Reads what goes with `source`: when it appears, when it is read anew (another object), as on each
 * return of the user, and when the screen in front finds that another one's is held in its place. A
 * failed read is repeated on the next return. `held` is undefined while the store holds another one's
 * rows.
 */
export function useShownRecords<Row>(
  source: object | null | undefined,
  held: Row[] | undefined,
  read: () => unknown,
): ShownRecords<Row> {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isHeld = held !== undefined;
  const [answer, setAnswer] = useState<Answer | null>(null);
  const asked = useRef<unknown>(null);
  const readLatest = useStableCallback(read);

  const isFailed = useRef(false);
  const refresh = useCallback(async () => {
    asked.current = source;
    // What is known stays until the server says otherwise.
    setAnswer((before) => (before?.hasFailed ? null : before));
    const completed = await readLatest();
    if (asked.current !== source) return;
    isFailed.current = hasFailed(completed);
    setAnswer({ source, hasFailed: isFailed.current });
  }, [source, readLatest]);

  useEffect(() => {
    // The record is read again on the return, and brings this anew: but not what has failed.
    if (!isFocused) asked.current = isFailed.current ? null : asked.current;
    else if (source == null) return;
    else if (asked.current !== source) void refresh();
    // A screen hears late that it was left: it would fight the one that opens for the store.
    else if (!isHeld && navigation.isFocused()) void refresh();
  }, [isFocused, source, isHeld, refresh, navigation]);

  const isEmpty = !held?.length;
  const isAnswered = isSame(answer?.source, source);
  return {
    rows: held ?? NO_ROWS,
    isLoading: source != null && isEmpty && !isAnswered,
    hasFailed: isEmpty && isAnswered && answer?.hasFailed === true,
    refresh,
  };
}
