import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { isLatestRead, type LatestReads, noteRead } from './latestReads';

/** Names of the slice's fields that hold one value read from the server. */
export type RecordState = { loading: string; record: string };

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
  parse: (payload: any) => any = (payload) => payload,
) {
  builder.addCase(action.pending, (state: SliceState, { meta }: any) => {
    state[loading] = true;
    noteRead(state, record, meta.requestId);
  });
  builder.addCase(action.fulfilled, (state: SliceState, { meta, payload }: any) => {
    if (!isLatestRead(state, record, meta.requestId)) return;
    state[loading] = false;
    if (meta.outcome === undefined || meta.outcome === 'done') state[record] = parse(payload);
  });
  builder.addCase(action.rejected, (state: SliceState, { meta }: any) => {
    if (isLatestRead(state, record, meta.requestId)) state[loading] = false;
  });
}
