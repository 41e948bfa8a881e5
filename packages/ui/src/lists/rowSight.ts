import { createContext, useCallback, useContext, useEffect, useState } from 'react';

/** Rows on both sides of those in sight that count with them: who scrolls slowly finds them complete. */
const MARGIN = 2;

type RowPlace = {
  isInSight: () => boolean;
  /** Calls once the row has come into sight. */
  follow: (onSeen: () => void) => () => void;
};

/** The place of the row around; none outside of lists. */
export const RowPlaceContext = createContext<RowPlace | null>(null);

/** Knows which rows of a list are in sight: it draws many more. At first those that it begins with. */
export function createRowSight(firstRows: number) {
  let range = { first: 0, last: firstRows - 1 };
  const places = new Map<number, RowPlace>();
  const waiting = new Map<() => void, number>();
  const isInSight = (index: number) =>
    index >= range.first - MARGIN && index <= range.last + MARGIN;

  return {
    /** The same for the same row: all that follows it would be drawn anew. */
    getPlace(index: number): RowPlace {
      const known = places.get(index);
      if (known) return known;
      const place: RowPlace = {
        isInSight: () => isInSight(index),
        follow: (onSeen) => {
          waiting.set(onSeen, index);
          return () => {
            waiting.delete(onSeen);
          };
        },
      };
      places.set(index, place);
      return place;
    },
    show(first: number, last: number) {
      range = { first, last };
      for (const [onSeen, index] of [...waiting]) if (isInSight(index)) onSeen();
    },
  };
}

/** What a row that asks the server knows of its own sight; all is in sight outside of lists. */
export function useRowSight() {
  const place = useContext(RowPlaceContext);
  const isInSight = useCallback(() => place?.isInSight() ?? true, [place]);
  const [wasInSight, setWasInSight] = useState(isInSight);

  useEffect(() => {
    if (wasInSight || !place) return;
    const note = () => setWasInSight(true);
    // The list may have been scrolled since the row was drawn.
    if (place.isInSight()) note();
    return place.follow(note);
  }, [wasInSight, place]);

  /** Counts from now on: a row that is out of sight by now hasn't been seen. Tells whether it is in sight. */
  const lookAgain = useCallback(() => {
    setWasInSight(isInSight);
    return isInSight();
  }, [isInSight]);

  return { wasInSight, lookAgain };
}

/**
 * False for what stands in a row of a list that the user hasn't scrolled to: nobody needs to ask the
 * server for it yet.
 */
export const useWasInSight = (): boolean => useRowSight().wasInSight;
