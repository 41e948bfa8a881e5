import { createContext, useMemo, useState } from 'react';

type LineSelection = {
  isOn: boolean;
  /** In the order in which they were selected. */
  ids: number[];
  start: (id?: number) => void;
  toggle: (id: number) => void;
  /** For a line that is no more. */
  drop: (id: number) => void;
  end: () => void;
};

const ignore = () => {};

export const LineSelectionContext = createContext<LineSelection>({
  isOn: false,
  ids: [],
  start: ignore,
  toggle: ignore,
  drop: ignore,
  end: ignore,
});

/** The lines that the user gathers for a report. */
export function useLineSelection(): LineSelection {
  const [ids, setIds] = useState<number[] | null>(null);
  return useMemo(
    () => ({
      isOn: ids !== null,
      ids: ids ?? [],
      start: (id) => setIds(id === undefined ? [] : [id]),
      toggle: (id) =>
        setIds((before) =>
          before?.includes(id) ? before.filter((other) => other !== id) : [...(before ?? []), id],
        ),
      drop: (id) => setIds((before) => before?.filter((other) => other !== id) ?? null),
      end: () => setIds(null),
    }),
    [ids],
  );
}
