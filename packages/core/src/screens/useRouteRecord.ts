import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsFocused } from './useIsFocused';

type HeldRecord = { id?: number | string } | null | undefined;

export type RouteRecord<Held> = {
  /** The record of this route; nothing while the store holds another one. */
  record: Held | undefined;
  isLoading: boolean;
  /** The last read ended without this route's record. */
  hasFailed: boolean;
  refresh: () => void;
};

/**
 * Gives a screen the record that its route names. The store holds one record of a kind while every
 * drawer entry keeps its own stack of screens, so another screen may have put its record there:
 * it is fetched anew when the screen opens, when the id changes, and when the screen in front finds
 * another record in its place: on regaining the focus, or when a read that the screen before had
 * sent is answered late. A failed read is not repeated by itself. `fetchRecord` must keep its
 * identity and give the promise of the read.
 */
export function useRouteRecord<Held extends HeldRecord>(
  id: number | string | null | undefined,
  held: Held,
  fetchRecord: (id: any) => unknown,
): RouteRecord<NonNullable<Held>> {
  const isFocused = useIsFocused();
  const isHeld = id != null && held?.id === id;
  const [readId, setReadId] = useState<number | string | null>(null);
  const openedId = useRef<number | string | null>(null);

  const refresh = useCallback(async () => {
    if (id == null) return;
    setReadId(null);
    await fetchRecord(id);
    setReadId(id);
  }, [id, fetchRecord]);

  useEffect(() => {
    if (!isFocused || id == null) return;
    if (openedId.current === id && isHeld) return;
    openedId.current = id;
    refresh();
  }, [isFocused, id, isHeld, refresh]);

  const isAnswered = readId === id;
  return {
    record: isHeld ? (held as NonNullable<Held>) : undefined,
    isLoading: !isHeld && !isAnswered,
    hasFailed: !isHeld && isAnswered,
    refresh,
  };
}
