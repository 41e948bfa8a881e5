import { getApiResponseData, type ServerReply, useAnswer, useTypes } from '@yav/core';
import { useCallback } from 'react';

type Controlled = { resultSelect?: number | null };

/** In percent, of as many as one page holds. */
function getProgress(controlled: Controlled[], notControlled: number | undefined) {
  if (controlled.length === 0) return 0;
  const open = controlled.filter(({ resultSelect }) => resultSelect === notControlled);
  return 100 - (open.length / controlled.length) * 100;
}

/**
 * How far the control of a record's parts is: of an entry's samples, of a sample's lines. `search`
 * gives them and must keep its identity. Another `occasion` (by identity) asks again.
 */
export function useControlProgress(
  search: (ownerId: number) => Promise<ServerReply<Controlled>> | null,
  ownerId: number,
  occasion?: unknown,
) {
  const notControlled = useTypes().ControlEntrySample?.resultSelect?.NotControlled;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion asks again.
  const ask = useCallback(
    async () => getProgress(getApiResponseData(await search(ownerId)), notControlled),
    [search, ownerId, notControlled, occasion],
  );
  const { answer: progress = 0, askQuietly } = useAnswer(ask, { keepsEarlier: true });
  return { progress, askQuietly };
}
