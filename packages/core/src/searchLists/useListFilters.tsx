import { FieldRow } from '@yav/ui';
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { useAppReturn } from '../dates/useAppReturn';
import { useIsFocused } from '../screens/useIsFocused';
import { useReturnEffect } from '../screens/useReturnEffect';
import type { StoreState } from '../store/StoreState';
import { useSelector } from '../store/useSelector';
import type { ServerRecord } from '../values/records';
import { useSameData } from '../values/useSameData';
import type { ListFilter } from './ListFilter';

/** Several in one entry stand in one row. */
export type FilterRows = readonly (ListFilter | readonly ListFilter[])[];

type Choices = Record<string, unknown>;

const asRow = (entry: FilterRows[number]): readonly ListFilter[] =>
  Array.isArray(entry) ? entry : [entry as ListFilter];

const getStarts = (filters: readonly ListFilter[], state: StoreState): Choices =>
  Object.fromEntries(
    filters.map(({ argument, start }) => [
      argument,
      typeof start === 'function' ? start(state) : start,
    ]),
  );

const isSameChoice = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * What a filter starts with may be another one when the user comes back: who opens the app in the
 * morning wants to see today, not the day on which he left it. What he has chosen himself stays.
 */
function useNewerStarts(
  firstChoices: Choices,
  getNewest: () => Choices,
  setChoices: (change: (before: Choices) => Choices) => void,
) {
  const starts = useRef(firstChoices);
  const renew = () => {
    const [earlier, newest] = [starts.current, getNewest()];
    const moved = Object.keys(newest).filter((name) => !isSameChoice(earlier[name], newest[name]));
    if (moved.length === 0) return;
    starts.current = newest;
    setChoices((before) => {
      const untouched = moved.filter((name) => isSameChoice(before[name], earlier[name]));
      return { ...before, ...Object.fromEntries(untouched.map((name) => [name, newest[name]])) };
    });
  };
  useReturnEffect(renew);
  useAppReturn(renew);
}

/** The choices of a list's filters: their fields, what they ask the server, and which rows pass. */
export function useListFilters<T>(
  rows: FilterRows,
  owner?: ServerRecord,
  /** Whoever comes back finds what the filters start with. */
  areForOneVisit = false,
) {
  const store = useStore<StoreState>();
  const userId = useSelector((state) => state.auth?.userId);
  const filters = useMemo(() => rows.flatMap(asRow), [rows]);
  const [choices, setChoices] = useState(() => getStarts(filters, store.getState()));
  useNewerStarts(choices, () => getStarts(filters, store.getState()), setChoices);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused && areForOneVisit) setChoices(getStarts(filters, store.getState()));
  }, [isFocused, areForOneVisit, filters, store]);

  const search = useMemo(() => {
    const asked = filters.filter(({ isShown }) => !isShown);
    const given = asked.map(({ argument, getArguments }) =>
      getArguments ? getArguments(choices[argument], userId) : { [argument]: choices[argument] },
    );
    return Object.assign({}, ...given) as object;
  }, [filters, choices, userId]);

  const choosing = useMemo(() => filters.filter(({ isShown }) => isShown), [filters]);
  const rowChoice = useSameData(choosing.map(({ argument }) => choices[argument]));
  const chooseRows = useCallback(
    (loaded: T[]) =>
      choosing.length === 0
        ? loaded
        : loaded.filter((row) =>
            choosing.every(({ isShown }, index) => isShown?.(row, rowChoice[index], owner)),
          ),
    [choosing, rowChoice, owner],
  );

  const fields = useMemo(() => {
    const drawField = ({ argument, Field, props }: ListFilter) => (
      <Field
        {...props}
        key={argument}
        value={choices[argument]}
        onChange={(value: unknown) => setChoices((before) => ({ ...before, [argument]: value }))}
      />
    );
    const drawRow = (row: readonly ListFilter[]) => (
      <FieldRow key={row[0].argument}>
        {row.map((filter) => (
          <View key={filter.argument} style={{ flex: filter.width ?? 1 }}>
            {drawField(filter)}
          </View>
        ))}
      </FieldRow>
    );
    const spots: { [Spot in NonNullable<ListFilter['spot']>]?: ReactNode[] } = {};
    for (const row of rows.map(asRow)) {
      const { spot = 'folded' } = row[0];
      spots[spot] ??= [];
      spots[spot].push(row.length === 1 ? drawField(row[0]) : drawRow(row));
    }
    return spots;
  }, [rows, choices]);

  return { search, chooseRows, rowChoice, fields };
}
