import {
  type ActionCreatorWithoutPayload,
  type ActionCreatorWithPayload,
  type ActionReducerMapBuilder,
  createSlice,
  isAnyOf,
  type PayloadAction,
  type Reducer,
} from '@reduxjs/toolkit';
import { hasFailed } from './createServerAction';
import { generateInifiniteScrollCases, morePagesOf } from './generateInifiniteScrollCases';
import { generateRecordCases } from './generateRecordCases';
import { getOwnerId, type ListOwners } from './getOwnedList';
import { endLoading, isLatestRead, type LatestReads, noteRead, startLoading } from './latestReads';
import type { ListPlace, RecordPlace, RowOf, ValueOf } from './places';
import { putFirst } from './putFirst';

type ServerAction = { pending: any; fulfilled: any; rejected: any };

type Owned = {
  /**
   * For what belongs to a record: the argument of the action that names the record, or all of them
   * where it takes several. A search with an `owner` of its own (`createRecordSearch`) tells it. The field is emptied as soon as another record's content is asked for.
   * What has an owner is read with `getOwnedList`, or `getOwnedValue` for a single value.
   */
  owner?: string | readonly string[];
};

/** A paged list and the actions that fill it; the first one searches it for pickers and screens. */
type PagedList = Owned & {
  action: ServerAction | readonly ServerAction[];
  /** The flags bear their usual names if left out. */
  loading?: string;
  moreLoading?: string;
  isListEnd?: string;
  /** Where the number of all rows goes; the action's result then holds it beside the rows. */
  total?: string;
};

/** One value that the server answers, and the actions that fill it. */
type HeldRecord = Owned & {
  action: ServerAction | readonly ServerAction[];
  loading?: string;
  /** What the field holds before the first answer, and when the server has none; null if absent. */
  empty?: unknown;
  /** What the field holds after a failed read; if absent, what it held before. */
  failed?: unknown;
  /** The result of a write: one that fails must not leave the result of the write before. */
  isWriteResult?: boolean;
  /** Actions after whose start the field holds nothing: what it tells is over by then. */
  emptiedBy?: readonly ServerAction[];
  /** For a field that gathers answers: makes its new value of what it holds and the newest one. */
  gather?: (held: any, answer: any, argument: any) => unknown;
  /**
   * The argument of the action that takes the record's id; absent where it takes the bare id, or
   * where the action tells it (`createRecordFetch`).
   */
  idName?: string;
  /** Writes that read the record again: it counts as loading all the while. */
  writes?: readonly ServerAction[];
  /** The list from which the record is opened, where none of the two below names it. */
  list?: string;
  /**
   * Lists of the slice that show the same record and are to show its newest state. A record read
   * after a write (`isWritten` in the action's argument) comes first in them, also if it wasn't there:
   * unless such a list belongs to a record, which may be another one by now.
   */
  shownIn?: string | readonly string[];
  /** Lists of the slice in which a record that was read comes first, whether it was there or not. */
  firstIn?: string | readonly string[];
};

/** A field that several actions with flags of their own fill has an entry for each. */
type Entries<Entry> = { readonly [field: string]: Entry | readonly Entry[] };

type PlainChange = (state: any, payload: any) => Record<string, unknown>;

export type SliceTable = {
  lists?: Entries<PagedList>;
  records?: Entries<HeldRecord>;
  /** Fields that only `actions` set, with what they hold at first: `null as Project | null`. */
  values?: { readonly [field: string]: unknown };
  /**
   * How often one of the actions has ended, whatever came of it: the `occasion` for a list to read
   * again what these writes change.
   */
  counts?: { readonly [field: string]: readonly ServerAction[] };
  /**
   * What the app itself changes: each gives the fields that it sets. Reads that were under way no
   * longer fill them.
   */
  actions?: { readonly [name: string]: PlainChange };
};

type EntryOf<Entry> = Entry extends readonly (infer One)[] ? One : Entry;

type NamesOf<Table, Name extends string, Usual extends string = never> = {
  [Field in keyof Table]: EntryOf<Table[Field]> extends infer Entry
    ? Entry extends { [Key in Name]: infer Given extends string }
      ? Given
      : Usual
    : never;
}[keyof Table];

type ActionOf<Entry> = Entry extends { action: infer Action } ? EntryOf<Action> : never;

type ListsOf<Table> = Table extends { lists: infer Lists } ? Lists : object;
type RecordsOf<Table> = Table extends { records: infer Records } ? Records : object;
type ValuesOf<Table> = Table extends { values: infer Values } ? Values : object;

type CountsOf<Table> = Table extends { counts: infer Counts } ? Counts : object;

type FlagsOf<Table> =
  | NamesOf<ListsOf<Table>, 'loading', 'loading'>
  | NamesOf<ListsOf<Table>, 'moreLoading', 'moreLoading'>
  | NamesOf<ListsOf<Table>, 'isListEnd', 'isListEnd'>
  | NamesOf<RecordsOf<Table>, 'loading'>;

/** What the store holds of a slice that is written as a table. */
export type ServerState<Table> = {
  [Field in keyof ListsOf<Table>]: RowOf<ActionOf<EntryOf<ListsOf<Table>[Field]>>>[];
} & { [Field in keyof RecordsOf<Table>]: ValueOf<ActionOf<EntryOf<RecordsOf<Table>[Field]>>> } & {
  [Flag in FlagsOf<Table>]: boolean;
} & { [Total in NamesOf<ListsOf<Table>, 'total'>]: number } & {
  [Field in keyof ValuesOf<Table>]: ValuesOf<Table>[Field];
} & { [Field in keyof CountsOf<Table>]: number } & ListOwners;

type PlacesOf<Table> = {
  readonly [Field in keyof ListsOf<Table>]: ListPlace<
    RowOf<ActionOf<EntryOf<ListsOf<Table>[Field]>>>
  >;
} & {
  readonly [Field in keyof RecordsOf<Table>]: RecordPlace<
    ValueOf<ActionOf<EntryOf<RecordsOf<Table>[Field]>>>
  >;
};

type PlainActions<Table> = Table extends { actions: infer Changes }
  ? {
      [Name in keyof Changes]: Changes[Name] extends (state: any, payload: infer Payload) => unknown
        ? unknown extends Payload
          ? ActionCreatorWithoutPayload
          : ActionCreatorWithPayload<Payload>
        : never;
    }
  : object;

/**
 * The reducer of a slice, with the `places` that screens pass on to name what it holds, and its
 * plain actions.
 */
export type ServerReducer<Key extends string = string, Table = any> = Reducer<
  ServerState<Table>
> & {
  storeKey: Key;
  places: PlacesOf<Table>;
  actions: PlainActions<Table>;
};

type SliceState = LatestReads & ListOwners & Record<string, any>;

type Builder = ActionReducerMapBuilder<SliceState>;

const asList = <Item>(items: Item | readonly Item[] | undefined): readonly Item[] =>
  items === undefined ? [] : Array.isArray(items) ? items : [items as Item];

const entriesOf = <Entry extends object>(table: Entries<Entry> | undefined) =>
  Object.entries(table ?? {}).flatMap(([field, entries]) =>
    asList(entries as Entry | readonly Entry[]).map((entry): [string, Entry] => [field, entry]),
  );

const withFlagNames = (list: string, { loading, moreLoading, isListEnd, total }: PagedList) => ({
  list,
  loading: loading ?? 'loading',
  moreLoading: moreLoading ?? 'moreLoading',
  isListEnd: isListEnd ?? 'isListEnd',
  total,
});

function getInitialState({ lists, records, values, counts = {} }: SliceTable): SliceState {
  const state: SliceState = { ...values };
  for (const field of Object.keys(counts)) state[field] = 0;
  for (const [list, entry] of entriesOf(lists)) {
    const { loading, moreLoading, isListEnd, total } = withFlagNames(list, entry);
    Object.assign(state, { [loading]: false, [moreLoading]: false, [isListEnd]: false });
    state[list] = [];
    if (total) state[total] = 0;
  }
  for (const [record, { loading, empty = null }] of entriesOf(records)) {
    if (loading) state[loading] = false;
    state[record] = empty;
  }
  return state;
}

const getOwner = ({ action, owner }: { action: unknown } & Owned): Owned['owner'] =>
  owner ?? (asList(action)[0] as { ownerName?: string }).ownerName;

/** `emptyFields`: the owned field first, then what goes with it. */
function keepOwner(
  builder: Builder,
  { pending }: ServerAction,
  owner: Owned['owner'],
  emptyFields: Record<string, unknown>,
) {
  if (!owner) return;
  const [field] = Object.keys(emptyFields);
  builder.addMatcher(pending.match, (state, { meta }: any) => {
    const ownerId = getOwnerId(meta.arg, owner);
    state.listOwners ??= {};
    if (state.listOwners[field] === ownerId) return;
    state.listOwners[field] = ownerId;
    Object.assign(state, emptyFields);
  });
}

function showInLists(state: SliceState, row: any, isWritten: boolean, held: HeldRecord) {
  for (const list of asList(held.firstIn)) state[list] = putFirst(state[list], row);
  for (const list of asList(held.shownIn)) {
    const rows: any[] = state[list];
    const index = rows.findIndex(({ id }) => id === row.id);
    const isAdded = isWritten && state.listOwners?.[list] === undefined;
    if (index < 0 && !isAdded) continue;
    if (isWritten) state[list] = putFirst(rows, row);
    else rows[index] = row;
  }
}

function keepLoading(builder: Builder, write: ServerAction, loading = 'loading') {
  builder.addMatcher(write.pending.match, (state, { meta }: any) =>
    startLoading(state, loading, meta.requestId),
  );
  // The read that follows has the flag by then, unless there was none.
  builder.addMatcher(write.fulfilled.match, (state, { meta }: any) =>
    endLoading(state, loading, meta.requestId),
  );
}

function completeRecord(builder: Builder, record: string, held: HeldRecord) {
  const { empty = null, isWriteResult, emptiedBy = [], loading, writes = [] } = held;
  const owner = getOwner(held);
  const setEmpty = (state: SliceState) => {
    state[record] = empty;
  };
  for (const write of writes) keepLoading(builder, write, loading);
  for (const { pending } of emptiedBy) builder.addMatcher(pending.match, setEmpty);
  for (const action of asList(held.action)) {
    keepOwner(builder, action, owner, { [record]: empty });
    if (isWriteResult) builder.addMatcher(action.pending.match, setEmpty);
    builder.addMatcher(action.fulfilled.match, (state, completed: any) => {
      const { meta, payload } = completed;
      if (!isLatestRead(state, record, meta.requestId)) return;
      if (hasFailed(completed)) {
        if ('failed' in held) state[record] = held.failed;
      } else if (payload?.id != null) {
        showInLists(state, payload, meta.arg?.isWritten === true, held);
      }
    });
  }
}

/** A plain action speaks last: what was asked for before it no longer fills what it sets. */
const makePlainReducers = (changes: SliceTable['actions'] = {}) =>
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

/** One action may fill several fields: a case for each would be refused. */
const takingActionsTwice = (builder: Builder): Builder =>
  Object.assign(Object.create(builder), {
    addCase: ({ match }: any, reducer: any) => builder.addMatcher(match, reducer),
  });

function getPlaces(storeKey: string, { lists, records }: SliceTable) {
  const places: Record<string, ListPlace | RecordPlace> = {};
  for (const [field, entry] of entriesOf(lists)) {
    const owner = getOwner(entry);
    places[field] ??= {
      storeKey,
      ...withFlagNames(field, entry),
      search: asList(entry.action)[0] as any,
      owner,
    };
  }
  for (const [record, { action, loading, idName, ...lists }] of entriesOf(records)) {
    const fetchRecord = asList(action)[0] as any;
    const list = lists.list ?? asList(lists.shownIn)[0] ?? asList(lists.firstIn)[0];
    places[record] ??= {
      storeKey,
      record,
      loading,
      fetchRecord,
      idName: idName ?? fetchRecord.idName,
      list,
    };
  }
  return places;
}

/**
 * A slice that keeps what the server answers: paged lists and single records, written as a table of
 * its fields and of the actions that fill them. `storeKey` is the module's name for it in the store.
 */
export function createServerSlice<const Key extends string, const Table extends SliceTable>(
  storeKey: Key,
  table: Table,
): ServerReducer<Key, Table> {
  const { reducer, actions } = createSlice({
    name: storeKey,
    initialState: getInitialState(table),
    reducers: makePlainReducers(table.actions) as any,
    extraReducers: (plainBuilder) => {
      const builder = takingActionsTwice(plainBuilder);
      const lists = entriesOf(table.lists);
      const records = entriesOf(table.records);
      for (const [list, entry] of lists) {
        const options = { manageTotal: entry.total !== undefined };
        for (const action of asList(entry.action)) {
          generateInifiniteScrollCases(builder, action, withFlagNames(list, entry), options);
        }
      }
      for (const [record, { action: filledBy, loading, empty = null, gather }] of records) {
        const getValue = gather
          ? (answer: unknown, held: unknown, argument: unknown) => gather(held, answer, argument)
          : (answer: unknown) => answer ?? empty;
        for (const action of asList(filledBy)) {
          generateRecordCases(builder, action, { record, loading }, getValue);
        }
      }
      for (const [list, entry] of lists) {
        const emptyFields = { [list]: [], ...(entry.total && { [entry.total]: 0 }) };
        for (const action of asList(entry.action)) {
          keepOwner(builder, action, getOwner(entry), emptyFields);
        }
      }
      for (const [record, held] of records) completeRecord(builder, record, held);
      for (const [field, actions] of Object.entries(table.counts ?? {})) {
        builder.addMatcher(isAnyOf(...actions.map(({ fulfilled }) => fulfilled)), (state) => {
          state[field] += 1;
        });
      }
    },
  });
  return Object.assign(reducer, { storeKey, places: getPlaces(storeKey, table), actions }) as any;
}
