import type { Color } from '@yav/ui';
import { useMemo } from 'react';
import type { Selection } from './SelectionTable';
import { useTypeHelpers } from './useTypeHelpers';

type NamedRecord = { id: number; name?: string | null };

/** What a record shows as a badge or a coloured edge: a status, a type, a priority. */
export type ShownState =
  /** A value of a selection. */
  | { selection?: Partial<Selection> | null; value: unknown }
  /** A record, which gets its colour from its place among all of its kind. */
  | { record?: NamedRecord | null; among?: { id: unknown }[] | null }
  | { title?: string | null; color?: Color | null };

type StateLook = { title?: string | null; color?: Color | null };

/** Gives a state its title and colour; none of both for one that isn't set. */
export function useStateLook(): (state: ShownState) => StateLook {
  const { getItemColor, getItemColorFromIndex, getItemTitle } = useTypeHelpers();

  return useMemo(
    () => (state) => {
      if ('value' in state) {
        const { selection, value } = state;
        return { title: getItemTitle(selection, value), color: getItemColor(selection, value) };
      }
      if ('record' in state) {
        const { record, among } = state;
        return { title: record?.name, color: getItemColorFromIndex(among, record) };
      }
      return state as StateLook;
    },
    [getItemColor, getItemColorFromIndex, getItemTitle],
  );
}
