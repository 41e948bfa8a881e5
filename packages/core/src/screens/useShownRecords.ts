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

type Answer = { source: unknown; hasFailed: boolean };

const NO_ROWS: never[] = [];

/**
 * Reads what goes with `source`: when it appears, when it is read anew (another object), when the
 * user comes back, and when the screen in front finds that another one's is held in its place. A failed
 * read is not repeated by itself. `held` is undefined while the store holds another one's rows.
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

  const refresh = useCallback(async () => {
    asked.current = source;
    setAnswer(null);
    const completed = await readLatest();
    if (asked.current === source) setAnswer({ source, hasFailed: hasFailed(completed) });
  }, [source, readLatest]);

  useEffect(() => {
    // Something may have been added on the screens that were opened from here.
    if (!isFocused) asked.current = null;
    else if (source == null) return;
    else if (asked.current !== source) void refresh();
    // A screen hears late that it was left: it would fight the one that opens for the store.
    else if (!isHeld && navigation.isFocused()) void refresh();
  }, [isFocused, source, isHeld, refresh, navigation]);

  const isEmpty = !held?.length;
  const isAnswered = answer?.source === source;
  return {
    rows: held ?? NO_ROWS,
    isLoading: source != null && isEmpty && !isAnswered,
    hasFailed: isEmpty && isAnswered && answer?.hasFailed === true,
    refresh,
  };
}
