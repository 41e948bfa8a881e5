import { useAnswer } from '@yav/core';
import { useCallback, useEffect } from 'react';
import { getProgressValues } from '../controlEntries/controlEntryApi';
import { ControlEntry, type FillingMethod } from './ControlEntry';

export type ProgressData = {
  /** Categories that are controlled completely. */
  topProgressBar: number;
  /** Controlled lines of the category on the screen. */
  bottomProgressBar: number;
};

const NO_PROGRESS: ProgressData = { topProgressBar: 0, bottomProgressBar: 0 };

async function askBySample(controlEntryId: number, sampleId: number): Promise<ProgressData> {
  const { data } = await getProgressValues({ controlEntryId, sampleId });
  return {
    topProgressBar: data?.sampleCompletelyControlled ?? 0,
    bottomProgressBar: data?.characteristicControlledOnSample ?? 0,
  };
}

async function askByCharacteristic(
  controlEntryId: number,
  characteristicId: number,
): Promise<ProgressData> {
  const { data } = await getProgressValues({ controlEntryId, characteristicId });
  return {
    topProgressBar: data?.characteristicCompletelyControlled ?? 0,
    bottomProgressBar: data?.sampleControlledOnCharacteristic ?? 0,
  };
}

/** How far the entry is, and the sample or characteristic on the screen. `occasion` asks again. */
export function useFormProgress(
  selectedMode: FillingMethod,
  { controlEntryId, categoryId }: { controlEntryId: number; categoryId?: number },
  occasion: unknown,
): ProgressData {
  const ask = useCallback(async () => {
    if (categoryId === undefined) return NO_PROGRESS;
    const isBySample = selectedMode === ControlEntry.fillingMethod.Sample;
    const askServer = isBySample ? askBySample : askByCharacteristic;
    return askServer(controlEntryId, categoryId).catch(() => NO_PROGRESS);
  }, [selectedMode, controlEntryId, categoryId]);
  const { answer = NO_PROGRESS, askQuietly } = useAnswer(ask);

  useEffect(() => {
    if (occasion) askQuietly();
  }, [occasion, askQuietly]);
  return answer;
}
