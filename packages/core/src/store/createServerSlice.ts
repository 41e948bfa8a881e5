import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { followRows } from './followRows';
import { manageInfiteScrollState, morePagesOf, PHASES } from './generateInifiniteScrollCases';
import { asList, getOwner, keepOwner, type SliceBuilder, type SliceState } from './keepOwner';
import { keepRecord } from './keepRecord';
import { noteRead } from './latestReads';
import type { ListPlace, RecordPlace } from './places';
import type { OnlyKnown, ServerReducer } from './ServerReducer';
import type { PagedList, SliceTable } from './SliceTable';

const withFlagNames = (list: string, { flags = '', ...names }: PagedList) => ({
  list,
  loading: names.loading ?? `loading${flags}`,
  moreLoading: names.moreLoading ?? `moreLoading${flags}`,
  isListEnd: names.isListEnd ?? `isListEnd${flags}`,
  total: names.total,
});

function getInitialState({ lists, records, values, counts }: Required<SliceTable>): SliceState {
  const state: SliceState = { ...values };
  for (const field of Object.keys(counts)) state[field] = 0;
  for (const [list, entry] of Object.entries(lists)) {
    const { loading, moreLoading, isListEnd, total } = withFlagNames(list, entry);
    Object.assign(state, { [loading]: false, [moreLoading]: false, [isListEnd]: false });
    state[list] = [];
    if (total) state[total] = 0;
  }
  for (const [record, { loading, empty = null }] of Object.entries(records)) {
    if (loading) state[loading] = false;
    state[record] = empty;
  }
  return state;
}

/** A plain action speaks last: what was asked for before it no longer fills what it sets. */
const makePlainReducers = (changes: Required<SliceTable>['actions']) =>
  Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      name,
      (state: SliceState, { payload }: PayloadAction<unknown>) => {
        for (const [field, value] of Object.entries(change(state, payload))) {
          state[field] = value;
          noteRead(state, field, null);
          noteRead(state, morePagesOf(field), null);
        }
      },
    ]),
  );

function keepList(builder: SliceBuilder, list: string, entry: PagedList) {
  const names = withFlagNames(list, entry);
  // Of another owner's rows the number isn't 0, but unknown until they are read.
  const emptyFields = { [list]: [], ...(entry.total && { [entry.total]: null }) };
  for (const action of asList(entry.action)) {
    // One action may fill several fields: a case for each would be refused.
    for (const phase of PHASES) {
      builder.addMatcher(action[phase].match, (state, dispatched: any) => {
        manageInfiteScrollState(state, dispatched, phase, names, entry.total !== undefined);
      });
    }
    keepOwner(builder, action, getOwner(entry), emptyFields);
  }
}

function getPlaces(storeKey: string, { lists, records }: Required<SliceTable>) {
  const places: Record<string, ListPlace | RecordPlace> = {};
  for (const [list, entry] of Object.entries(lists)) {
    const searchPage = asList(entry.action)[0] as any;
    const search = followRows(searchPage, { storeKey, list });
    const names = withFlagNames(list, entry);
    places[list] = { storeKey, ...names, search, searchPage, owner: getOwner(entry) };
  }
  for (const [record, { action, loading, shownIn }] of Object.entries(records)) {
    const fetchRecord = asList(action)[0] as any;
    const { idName } = fetchRecord;
    places[record] = { storeKey, record, loading, fetchRecord, idName, list: asList(shownIn)[0] };
  }
  return places;
}

/**
 * A slice that keeps what the server answers: paged lists and single records, written as a table of
 * its fields and of the actions that fill them. `storeKey` is the module's name for it in the store.
 */
export function createServerSlice<const Key extends string, const Table extends SliceTable>(
  storeKey: Key,
  given: Table & OnlyKnown<Table>,
): ServerReducer<Key, Table> {
  const table = { lists: {}, records: {}, values: {}, counts: {}, actions: {}, ...given };
  const { reducer, actions } = createSlice({
    name: storeKey,
    initialState: getInitialState(table),
    reducers: makePlainReducers(table.actions) as any,
    extraReducers: (builder) => {
      for (const [list, entry] of Object.entries(table.lists)) keepList(builder, list, entry);
      for (const [record, held] of Object.entries(table.records)) keepRecord(builder, record, held);
      for (const [field, counted] of Object.entries(table.counts)) {
        builder.addMatcher(isAnyOf(...counted.map(({ fulfilled }) => fulfilled)), (state) => {
          state[field] += 1;
        });
      }
    },
  });
  return Object.assign(reducer, { storeKey, places: getPlaces(storeKey, table), actions }) as any;
}
