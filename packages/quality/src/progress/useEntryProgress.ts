import { useReturnEffect } from '@yav/core';
import { searchControlEntrySampleApi } from '../details/controlEntrySampleSlice';
import { useControlProgress } from './useControlProgress';

const searchSamples = (controlEntryId: number) => searchControlEntrySampleApi({ controlEntryId });

/** How many percent of an entry's samples are controlled, also after the user has gone on with it. */
export function useEntryProgress(controlEntryId: number, occasion?: unknown) {
  const { progress, askQuietly } = useControlProgress(searchSamples, controlEntryId, occasion);
  useReturnEffect(askQuietly);
  return progress;
}
