import { type ActionReducerMapBuilder, createSlice, type Reducer } from '@reduxjs/toolkit';
import { hasFailed } from './createServerAction';
import {
  generateInifiniteScrollCases,
  type InfiniteScrollState,
} from './generateInifiniteScrollCases';
import { generateRecordCases, type RecordState } from './generateRecordCases';
import type { ListOwners } from './getOwnedList';
import { isLatestRead, type LatestReads } from './latestReads';

type ServerAction = { pending: any; fulfilled: any; rejected: any };

type Owned = {
  /**
   * For what belongs to a record: the argument of the action that names the record, or all of them
   * where it takes several. The field is emptied as soon as another record's content is asked for.
   * A list with one such argument is read with `getOwnedList`.
   */
  owner?: string | string[];
};

/** A paged list and the action that fills it. */
type PagedList = Partial<InfiniteScrollState> & Owned & { list: string; action: ServerAction };

/** One value that the server answers, and the actions that fill it. */
type HeldRecord = RecordState &
  Owned & {
    action: ServerAction | ServerAction[];
    /** What the field holds before the first answer, and when the server has none; null if absent. */
    empty?: unknown;
    /** What the field holds after a failed read; if absent, what it held before. */
    failed?: unknown;
    /** The result of a write: one that fails must not leave the result of the write before. */
    isWriteResult?: boolean;
    /**
     * A list of the slice that shows the same record and is to show its newest state. A record read
     * after a write (`isWritten` in the action's argument) comes first in it.
     */
    shownIn?: string;
  };

type SliceTable = { lists?: PagedList[]; records?: HeldRecord[] };

type SliceState = LatestReads & ListOwners & Record<string, any>;

type Builder = ActionReducerMapBuilder<SliceState>;

const withFlagNames = ({ action: _action, owner: _owner, ...keys }: PagedList) => ({
  loading: 'loading',
  moreLoading: 'moreLoading',
  isListEnd: 'isListEnd',
  ...keys,
});

const actionsOf = ({ action }: HeldRecord) => (Array.isArray(action) ? action : [action]);

function getInitialState({ lists = [], records = [] }: SliceTable): SliceState {
  const state: SliceState = {};
  for (const entry of lists) {
    const { loading, moreLoading, isListEnd, list, total } = withFlagNames(entry);
    Object.assign(state, {
      [loading]: false,
      [moreLoading]: false,
      [isListEnd]: false,
      [list]: [],
    });
    if (total) state[total] = 0;
  }
  for (const { loading, record, empty = null } of records) {
    if (loading) state[loading] = false;
    state[record] = empty;
  }
  return state;
}

const getOwnerId = (argument: any, owner: string | string[]) =>
  Array.isArray(owner)
    ? JSON.stringify(owner.map((name) => argument?.[name]))
    : (argument?.[owner] ?? null);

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

function completeRecord(builder: Builder, held: HeldRecord) {
  const { record, empty = null, isWriteResult, shownIn, owner } = held;
  for (const action of actionsOf(held)) {
    keepOwner(builder, action, owner, { [record]: empty });
    if (isWriteResult) {
      builder.addMatcher(action.pending.match, (state) => {
        state[record] = empty;
      });
    }
    if ('failed' in held) {
      builder.addMatcher(action.fulfilled.match, (state, completed: any) => {
        if (hasFailed(completed) && isLatestRead(state, record, completed.meta.requestId)) {
          state[record] = held.failed;
        }
      });
    }
    if (shownIn) {
      builder.addMatcher(action.fulfilled.match, (state, { meta, payload }: any) => {
        if (payload?.id == null || !isLatestRead(state, record, meta.requestId)) return;
        const index = state[shownIn].findIndex((row: any) => row.id === payload.id);
        if (index < 0) return;
        state[shownIn].splice(index, 1);
        state[shownIn].splice(meta.arg?.isWritten ? 0 : index, 0, payload);
      });
    }
  }
}

/**
 * The reducer of a slice that only keeps what the server answers: paged lists and single records,
 * written as a table of field names and of the actions that fill them.
 */
export function createServerSlice(name: string, table: SliceTable): Reducer<any> {
  const { lists = [], records = [] } = table;
  return createSlice({
    name,
    initialState: getInitialState(table),
    reducers: {},
    extraReducers: (builder) => {
      for (const entry of lists) {
        const options = { manageTotal: entry.total !== undefined };
        generateInifiniteScrollCases(builder, entry.action, withFlagNames(entry), options);
      }
      for (const held of records) {
        for (const action of actionsOf(held)) {
          generateRecordCases(builder, action, held, (answer) => answer ?? held.empty ?? null);
        }
      }
      for (const { action, owner, list, total } of lists) {
        keepOwner(builder, action, owner, { [list]: [], ...(total && { [total]: 0 }) });
      }
      for (const held of records) completeRecord(builder, held);
    },
  }).reducer;
}
