import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { hasFailed } from './createServerAction';
import { endLoading, isLatestRead, type LatestReads, noteRead, startLoading } from './latestReads';

/** Names of the slice's fields that hold one value read from the server. */
export type RecordState = { record: string; loading?: string };

type SliceState = LatestReads & Record<string, any>;

/**
 * Adds to a slice the cases that keep one record (or any value that a read answers). Of several
 * reads the one sent last counts, also among different actions that fill the same field. A failed
 * read leaves what is held, unless the action was a plain one that cannot tell its failure.
 */
export function generateRecordCases(
  builder: ActionReducerMapBuilder<any>,
  action: { pending: any; fulfilled: any; rejected: any },
  { loading, record }: RecordState,
  parse: (payload: any, held: any, argument: any) => any = (payload) => payload,
) {
  builder.addCase(action.pending, (state: SliceState, { meta }: any) => {
    if (loading) startLoading(state, loading, meta.requestId);
    noteRead(state, record, meta.requestId);
  });
  builder.addCase(action.fulfilled, (state: SliceState, completed: any) => {
    const { requestId } = completed.meta;
    if (loading) endLoading(state, loading, requestId);
    if (isLatestRead(state, record, requestId) && !hasFailed(completed)) {
      state[record] = parse(completed.payload, state[record], completed.meta.arg);
    }
  });
  builder.addCase(action.rejected, (state: SliceState, { meta }: any) => {
    if (loading) endLoading(state, loading, meta.requestId);
  });
}
