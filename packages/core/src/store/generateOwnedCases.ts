import { type ActionReducerMapBuilder, isAnyOf } from '@reduxjs/toolkit';
import { isLatestRead, type LatestReads, noteRead } from './latestReads';

type SliceState = LatestReads & { owners?: Record<string, string> } & Record<string, any>;

/**
 * For a field that holds what belongs to one record: it is emptied as soon as another record's is
 * asked for. Comes after the slice's other cases.
 */
export function forgetOtherRecords(
  builder: ActionReducerMapBuilder<any>,
  actions: { pending: any }[],
  field: string,
  emptyValue: unknown,
) {
  const isAskedFor = isAnyOf(...actions.map(({ pending }) => pending));
  builder.addMatcher(isAskedFor, (state: SliceState, { meta }: any) => {
    const owner = JSON.stringify({ ...meta.arg, page: 0 });
    if (state.owners?.[field] === owner) return;
    state.owners = { ...state.owners, [field]: owner };
    state[field] = emptyValue;
  });
}

/** Keeps a record's count: 0 until it is known, null when it can't be. */
export function generateCountCases(
  builder: ActionReducerMapBuilder<any>,
  action: { pending: any; fulfilled: any },
  field: string,
) {
  builder.addCase(action.pending, (state: SliceState, { meta }: any) => {
    noteRead(state, field, meta.requestId);
  });
  builder.addCase(action.fulfilled, (state: SliceState, { meta, payload }: any) => {
    if (isLatestRead(state, field, meta.requestId)) state[field] = payload ?? null;
  });
}
