import { hasFailed } from './createServerAction';
import { asList, getOwner, keepOwner, type SliceBuilder, type SliceState } from './keepOwner';
import { getHeldRows, keepUnchangedRows } from './keepUnchangedRows';
import { endLoading, isLatestRead, noteRead, startLoading } from './latestReads';
import { putFirst } from './putFirst';
import type { HeldRecord } from './SliceTable';

function showInLists(
  state: SliceState,
  row: any,
  isFirst: boolean,
  shownIn: HeldRecord['shownIn'],
) {
  for (const list of asList(shownIn)) {
    const rows: any[] = state[list];
    const index = rows.findIndex(({ id }) => id === row.id);
    const isAdded = isFirst && state.listOwners?.[list] === undefined;
    if (index < 0 && !isAdded) continue;
    if (rows[index]?.version !== row.version) {
      state.changedLists = { ...state.changedLists, [list]: true };
    }
    if (isFirst) state[list] = putFirst(rows, row);
    else rows[index] = row;
  }
}

/**
 * Adds to a slice the cases that keep one record, or any value that a read answers. Of several reads
 * the one sent last counts, also among different actions that fill the same field. A failed read
 * leaves what is held, unless the table says otherwise.
 */
export function keepRecord(builder: SliceBuilder, record: string, held: HeldRecord) {
  const { loading, empty = null, parse, emptiedBy = [], writes = [], shownIn, comesFirst } = held;
  const start = (state: SliceState, { meta }: any) => {
    if (loading) startLoading(state, loading, meta.requestId);
  };
  const end = (state: SliceState, { meta }: any) => {
    if (loading) endLoading(state, loading, meta.requestId);
  };

  for (const action of asList(held.action)) {
    builder.addMatcher(action.pending.match, (state, started: any) => {
      start(state, started);
      noteRead(state, record, started.meta.requestId);
    });
    keepOwner(builder, action, getOwner(held), { [record]: empty });
    builder.addMatcher(action.rejected.match, end);
    builder.addMatcher(action.fulfilled.match, (state, completed: any) => {
      const { meta, payload } = completed;
      end(state, completed);
      if (!isLatestRead(state, record, meta.requestId)) return;
      if (hasFailed(completed)) {
        if ('failed' in held) state[record] = held.failed;
        return;
      }
      const value = parse ? parse(payload, state[record], meta.arg) : (payload ?? empty);
      state[record] = Array.isArray(value)
        ? keepUnchangedRows(value, getHeldRows(state, record))
        : value;
      if (payload?.id == null) return;
      showInLists(state, payload, comesFirst === true || meta.arg?.isWritten === true, shownIn);
    });
  }
  for (const { pending } of emptiedBy) {
    builder.addMatcher(pending.match, (state) => {
      state[record] = empty;
    });
  }
  for (const write of writes) {
    builder.addMatcher(write.pending.match, start);
    // The read that follows has the flag by then, unless there was none.
    builder.addMatcher(write.fulfilled.match, end);
  }
}
