import { afterFrame } from '@yav/ui';
import { useCallback, useEffect, useRef, useState } from 'react';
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
 * drawer entry keeps its own stack of screens, so another screen may have put its record there:
 * it is fetched anew when the screen opens, when the id changes, and when the screen in front finds
 * another record in its place: on regaining the focus, or when a read that the screen before had
 * sent is answered late. A failed read is not repeated by itself. `fetchRecord` must keep its
 * identity and give the promise of the read.
 */
export function useRouteRecord<Held extends HeldRecord, Id extends number | string>(
  id: Id | null | undefined,
  held: Held,
  fetchRecord: (id: Id) => unknown,
): RouteRecord<NonNullable<Held>> {
  const isFocused = useIsFocused();
  const isHeld = id != null && held?.id === id;
  const [lastHeld, setLastHeld] = useState(held);
  const [read, setRead] = useState<Read | null>(null);
  const openedId = useRef<number | string | null>(null);
  if (isHeld && lastHeld !== held) setLastHeld(held);

  const refresh = useCallback(async () => {
    if (id == null) return;
    setRead(null);
    const completed = await fetchRecord(id);
    setRead({ id, isMissing: hasFoundNothing(completed) });
  }, [id, fetchRecord]);

  useEffect(() => {
    if (!isFocused || id == null) return;
    if (openedId.current === id && isHeld) return;
    openedId.current = id;
    afterFrame(refresh);
  }, [isFocused, id, isHeld, refresh]);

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
