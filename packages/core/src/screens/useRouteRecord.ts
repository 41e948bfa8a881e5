import { NavigationContext } from '@react-navigation/native';
import { afterFrame, useStableCallback } from '@yav/ui';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { hasJustArrived } from '../store/arrivals';
import { isDone } from '../store/createServerAction';
import { useIsFocused } from './useIsFocused';

type HeldRecord = { id?: number | string } | null | undefined;

export type RouteRecord<Held> = {
  /** The record of this route, as it was last there; never another one. */
  record: Held | undefined;
  /** The store holds it now. Until then it may be looked at, not written. */
  isHeld: boolean;
  isLoading: boolean;
  /** The last read ended without this route's record. */
  hasFailed: boolean;
  /** The server has no such record, or no longer. */
  isMissing: boolean;
  refresh: () => void;
};

type Read = { id: number | string; isMissing: boolean };

const hasFoundNothing = (completed: unknown) =>
  isDone(completed) && (completed as { payload?: HeldRecord }).payload?.id == null;

/**
 * Gives a screen the record that its route names. The store holds one record of a kind while every
 * drawer entry keeps its own stack of screens, so another screen may have put its record there, and
 * other people work on the same records: it is fetched anew when the screen opens, when the id
 * changes, when the user comes back, and when the screen in front finds another record in its place,
 * as a read that the screen before had sent may be answered late. What was there stays meanwhile. A
 * failed read is repeated on the next return. `fetchRecord` must keep its identity and give the
 * promise of the read.
 */
export function useRouteRecord<Held extends HeldRecord, Id extends number | string>(
  id: Id | null | undefined,
  held: Held,
  fetchRecord: (id: Id) => unknown,
): RouteRecord<NonNullable<Held>> {
  const navigation = useContext(NavigationContext);
  const isFocused = useIsFocused();
  const isHeld = id != null && held?.id === id;
  const [lastHeld, setLastHeld] = useState(held);
  const [read, setRead] = useState<Read | null>(null);
  const openedId = useRef<number | string | null>(null);
  /** What the store held when the screen was left. */
  const left = useRef<{ id: unknown; held: unknown } | null>(null);
  const getHeld = useStableCallback(() => held);
  if (isHeld && lastHeld !== held) setLastHeld(held);

  const refresh = useCallback(async () => {
    if (id == null) return;
    setRead(null);
    const completed = await fetchRecord(id);
    setRead({ id, isMissing: hasFoundNothing(completed) });
  }, [id, fetchRecord]);

  useEffect(() => {
    if (!isFocused) {
      if (openedId.current !== null) left.current = { id: openedId.current, held: getHeld() };
      openedId.current = null;
      return;
    }
    if (id == null || (openedId.current === id && isHeld)) return;
    // A screen hears late that it was left: it would fight the one that opens for the store.
    if (navigation?.isFocused() === false) return;
    const isReturn = openedId.current === null && left.current?.id === id;
    openedId.current = id;
    // The screen that was opened from here may have saved the record just now, and read it.
    const isNew = isReturn && isHeld && getHeld() !== left.current?.held;
    if (!isNew || !hasJustArrived(getHeld())) afterFrame(refresh);
  }, [isFocused, id, isHeld, refresh, getHeld, navigation]);

  const isAnswered = read?.id === id;
  const shown = isHeld ? held : lastHeld;
  return {
    record: id != null && shown?.id === id ? (shown as NonNullable<Held>) : undefined,
    isHeld,
    isLoading: !isHeld && !isAnswered,
    hasFailed: !isHeld && isAnswered,
    isMissing: !isHeld && isAnswered && read?.isMissing === true,
    refresh,
  };
}
