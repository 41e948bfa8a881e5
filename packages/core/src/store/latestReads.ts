/**
 * Which request may fill a part of a slice, or switch off a loading flag of it: the one sent last.
 * Kept in the slice itself, beside its own fields, so that reducers stay free of outside state.
 */
export type LatestReads = { latestReads?: Record<string, string | null> };

type SliceState = LatestReads & Record<string, any>;

export function noteRead(state: LatestReads, target: string, requestId: string | null) {
  state.latestReads ??= {};
  state.latestReads[target] = requestId;
}

export function isLatestRead(state: LatestReads, target: string, requestId?: string) {
  const latest = state.latestReads?.[target];
  return latest === undefined || requestId === undefined || latest === requestId;
}

/**
 * Reads that share a target may have flags of their own, and the other way round: a flag follows
 * the requests that switch it on, so that a dropped reply never leaves it on.
 */
export function startLoading(state: SliceState, flag: string, requestId: string | null) {
  state[flag] = true;
  noteRead(state, flag, requestId);
}

export function endLoading(state: SliceState, flag: string, requestId?: string) {
  if (isLatestRead(state, flag, requestId)) state[flag] = false;
}
