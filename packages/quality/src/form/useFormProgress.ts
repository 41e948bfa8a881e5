import { useAnswer, useReturnEffect } from '@yav/core';
import { useCallback } from 'react';
import { getProgressValues } from '../controlEntries/controlEntryApi';
import { ControlEntry, type FillingMethod } from './ControlEntry';

export type ProgressData = {
  /** Categories that are controlled completely. */
  topProgressBar: number;
  /** Controlled lines of the category on the screen. */
  bottomProgressBar: number;
};

const NO_PROGRESS: ProgressData = { topProgressBar: 0, bottomProgressBar: 0 };

async function askProgress(
  selectedMode: FillingMethod,
  controlEntryId: number,
  categoryId: number,
): Promise<ProgressData> {
  if (selectedMode === ControlEntry.fillingMethod.Sample) {
    const { data } = await getProgressValues({ controlEntryId, sampleId: categoryId });
    return {
      topProgressBar: data?.sampleCompletelyControlled ?? 0,
      bottomProgressBar: data?.characteristicControlledOnSample ?? 0,
    };
  }
  const { data } = await getProgressValues({ controlEntryId, characteristicId: categoryId });
  return {
    topProgressBar: data?.characteristicCompletelyControlled ?? 0,
    bottomProgressBar: data?.sampleControlledOnCharacteristic ?? 0,
  };
}

type FormPlace = { controlEntryId: number; categoryId?: number; lineId?: number };

/**
 * How far the entry is, and the sample or characteristic on the screen. Asked for at each line: the
 * one before may have been judged.
 */
export function useFormProgress(
  selectedMode: FillingMethod,
  { controlEntryId, categoryId, lineId }: FormPlace,
): ProgressData {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another line asks again.
  const ask = useCallback(async () => {
    const progress =
      categoryId === undefined
        ? NO_PROGRESS
        : await askProgress(selectedMode, controlEntryId, categoryId);
    return { ...progress, categoryId };
  }, [selectedMode, controlEntryId, categoryId, lineId]);
  const { answer, askQuietly } = useAnswer(ask, { keepsEarlier: true });
  useReturnEffect(askQuietly);

  if (!answer) return NO_PROGRESS;
  // What is told of the entry stays true in its next category.
  return answer.categoryId === categoryId ? answer : { ...answer, bottomProgressBar: 0 };
}
