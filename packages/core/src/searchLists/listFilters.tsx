import type { ChipSelectItem } from '@yav/ui';
import type { ComponentType } from 'react';
import { findSelection } from '../selections/findSelection';
import { getTypes } from '../selections/getTypes';
import type { SelectionName } from '../selections/SelectionTable';
import type { RecordPlace } from '../store/places';
import type { TextKey } from '../translations/TextTable';
import { getNowDateZonesISOString, ISODateTimeToDate } from '../values/calendar';
import { areObjectsEquals } from '../values/lists';
import type { ServerRecord } from '../values/records';
import {
  type Chosen,
  DayField,
  RecordField,
  RecordsField,
  RowChipsField,
  type RowText,
  RowTextField,
  type ScannedRecord,
  SelectionField,
  SwitchField,
  ToggleField,
} from './filterFields';
import type { ListFilter } from './ListFilter';

type Placing = Pick<ListFilter, 'spot' | 'width'>;

const isAmong = (chosen: Chosen, wanted: unknown) =>
  chosen.length === 0 ||
  chosen.some(({ key }) => (Array.isArray(wanted) ? wanted.includes(key) : key === wanted));

/** A picker of one record, as `createRecordPicker` makes it. The search gets the record's id. */
export const recordFilter = <Props extends object>(
  argument: string,
  Picker: ComponentType<Props>,
  { spot, width, ...pickerProps }: Partial<Props> & Placing = {},
): ListFilter<ServerRecord | null> => ({
  argument,
  spot,
  width,
  start: null,
  Field: RecordField,
  props: { Picker, pickerProps },
  getArguments: (record) => ({ [argument]: record?.id }),
});

/** `keys` are the values that are offered, all if absent; `start` those that are chosen at first. */
type SelectionOptions = SelectionName<'keys' | 'start'> & {
  /** Several at once; else one or none. */
  isMulti?: boolean;
  /** Chooses among the loaded rows; the server isn't asked. */
  isLocal?: boolean;
};

/** Chips for the values of a selection field. The search gets the chosen ones as items with `key`. */
export const selectionFilter = (
  argument: string,
  { isMulti, start = [], isLocal, ...name }: SelectionOptions,
): ListFilter<Chosen> => ({
  argument,
  spot: 'chips',
  start: () => {
    const selection = findSelection(getTypes(), name);
    return selection ? start.map((key) => ({ key: selection[key] })) : [];
  },
  Field: SelectionField,
  props: { selectionName: name, isMulti },
  isShown: isLocal
    ? (row, chosen) => isAmong(chosen, row[name.field ?? 'statusSelect'])
    : undefined,
});

type RowChipsOptions<T, Owner> = {
  /** A hook that gives the chips. */
  useItems: () => ChipSelectItem[];
  /** The key of the chip that a row belongs to, or the keys of several. */
  getKey: (row: T, owner: Owner) => unknown;
  isMulti?: boolean;
};

/** Chips for a state that only the phone can tell of a row. They choose among the loaded rows. */
export const rowChipsFilter = <T, Owner = unknown>(
  argument: string,
  { useItems, getKey, isMulti }: RowChipsOptions<T, Owner>,
): ListFilter<Chosen, T> => ({
  argument,
  spot: 'chips',
  start: [],
  Field: RowChipsField,
  props: { useItems, isMulti },
  isShown: (row, chosen, owner) => isAmong(chosen, getKey(row, owner as Owner)),
});

type RowTextOptions<T, Found extends ServerRecord> = {
  getText: (row: T) => unknown;
  placeholder: TextKey;
  scanKey: string;
  /** For rows that don't hold the codes that are scanned: what such a code stands for. */
  scanned?: ScannedRecord<Found> & { isOf: (found: Found, row: T) => boolean };
};

/**
 * A search bar for a list that is loaded as a whole: the typed or scanned text chooses among its
 * rows, whatever case and accents.
 */
export const rowTextFilter = <T, Found extends ServerRecord = ServerRecord>(
  argument: string,
  { getText, ...props }: RowTextOptions<T, Found>,
): ListFilter<RowText<Found>, T> => ({
  argument,
  spot: 'fixed',
  start: null,
  Field: RowTextField,
  props,
  isShown: (row, text) => {
    if (!text) return true;
    return typeof text === 'string'
      ? areObjectsEquals(getText(row), text)
      : props.scanned?.isOf(text, row) === true;
  },
});

type RecordsOptions = Placing & {
  /** Where the store keeps all of the records, and what reads them when the screen opens. */
  place: RecordPlace<ServerRecord[]>;
  title?: TextKey;
  placeholder?: TextKey;
};

/**
 * A picker of several records, each in the colour of its place: statuses, types, categories. The
 * search gets them as items with `key`.
 */
export const recordsFilter = (
  argument: string,
  { spot, width, ...props }: RecordsOptions,
): ListFilter<Chosen> => ({ argument, spot, width, start: [], Field: RecordsField, props });

type OnOff = Placing & Pick<ListFilter<boolean>, 'getArguments'> & { start?: boolean };

/** A small button that is on or off: "mine only". */
export const toggleFilter = (
  argument: string,
  { iconName = 'person-fill', start = false, ...rest }: OnOff & { iconName?: string } = {},
): ListFilter<boolean> => ({
  argument,
  start,
  width: 0.2,
  Field: ToggleField,
  props: { iconName },
  ...rest,
});

/** A switch between two titles above the search bar: "All", or "Assigned to me", which is on. */
export const switchFilter = (
  argument: string,
  { off, on, start = false, ...rest }: OnOff & { off: TextKey; on: TextKey },
): ListFilter<boolean> => ({
  argument,
  start,
  spot: 'top',
  Field: SwitchField,
  props: { off, on },
  ...rest,
});

/** One day, or all of them. The search gets it as a text: 2026-02-28. */
export const dayFilter = (
  argument: string,
  { startsToday = false, ...rest }: Placing & { startsToday?: boolean } = {},
): ListFilter<string | null> => ({
  argument,
  start: startsToday ? () => ISODateTimeToDate(getNowDateZonesISOString()) : null,
  Field: DayField,
  ...rest,
});
