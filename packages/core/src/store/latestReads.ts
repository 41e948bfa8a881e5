/**
 * Which request may fill a part of a slice: the one sent last. Kept in the slice itself, beside
 * its own fields, so that reducers stay free of outside state.
 */
export type LatestReads = { latestReads?: Record<string, string | null> };

export function noteRead(state: LatestReads, target: string, requestId: string | null) {
  state.latestReads ??= {};
  state.latestReads[target] = requestId;
}

export function isLatestRead(state: LatestReads, target: string, requestId?: string) {
  const latest = state.latestReads?.[target];
  return latest === undefined || requestId === undefined || latest === requestId;
}
