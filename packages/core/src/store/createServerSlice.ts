import { type ActionReducerMapBuilder, createSlice, type Reducer } from '@reduxjs/toolkit';
import {
  generateInifiniteScrollCases,
  type InfiniteScrollState,
} from './generateInifiniteScrollCases';
import { generateRecordCases, type RecordState } from './generateRecordCases';
import type { ListOwners } from './getOwnedList';
import { isLatestRead, type LatestReads } from './latestReads';

type ServerAction = { pending: any; fulfilled: any; rejected: any };

/** A paged list and the action that fills it. */
type PagedList = Partial<InfiniteScrollState> & {
  list: string;
  action: ServerAction;
  /**
   * For rows that belong to a record: the argument of the action that holds the record's id. Read
   * such a list with `getOwnedList`.
   */
  owner?: string;
};

/** One value that the server answers, and the actions that fill it. */
type HeldRecord = RecordState & {
  action: ServerAction | ServerAction[];
  /** What the field holds before the first answer, and when the server has none; null if absent. */
  empty?: unknown;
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
    Object.assign(state, { [loading]: false, [record]: empty });
  }
  return state;
}

function keepOwner(
  builder: ActionReducerMapBuilder<SliceState>,
  { action, list, total, owner }: PagedList,
) {
  if (!owner) return;
  builder.addMatcher(action.pending.match, (state, { meta }: any) => {
    const ownerId = meta.arg?.[owner] ?? null;
    state.listOwners ??= {};
    if (state.listOwners[list] === ownerId) return;
    state.listOwners[list] = ownerId;
    state[list] = [];
    if (total) state[total] = 0;
  });
}

function completeRecord(builder: ActionReducerMapBuilder<SliceState>, held: HeldRecord) {
  const { record, empty = null, isWriteResult, shownIn } = held;
  for (const { pending, fulfilled } of actionsOf(held)) {
    if (isWriteResult) {
      builder.addMatcher(pending.match, (state) => {
        state[record] = empty;
      });
    }
    if (shownIn) {
      builder.addMatcher(fulfilled.match, (state, { meta, payload }: any) => {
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
      for (const entry of lists) keepOwner(builder, entry);
      for (const held of records) completeRecord(builder, held);
    },
  }).reducer;
}
