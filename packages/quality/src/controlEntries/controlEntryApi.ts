import { getActionApi, type ServerReply } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { ControlEntryRecord } from './ControlEntryRecord';

/** How many samples and characteristics of an entry are controlled. */
export type ControlEntryProgressValues = {
  sampleCompletelyControlled: number;
  characteristicCompletelyControlled: number;
  /** For the sample that was asked for. */
  characteristicControlledOnSample: number;
  /** For the characteristic that was asked for. */
  sampleControlledOnCharacteristic: number;
};

type ProgressQuestion = {
  controlEntryId: number;
  /** A line of the control plan. */
  characteristicId?: number;
  sampleId?: number;
};

/** The reply's body is the values themselves. */
export const getProgressValues = (body: ProgressQuestion) =>
  getActionApi().send({
    url: 'ws/yav/controlentry/progressValues',
    method: 'post',
    body,
    description: 'get progress values',
  }) as Promise<Omit<ServerReply, 'data'> & { data?: Partial<ControlEntryProgressValues> }>;

export const updateControlEntry = ({ controlEntry }: { controlEntry: ControlEntryRecord }) =>
  getActionApi().send({
    url: `/ws/rest/${MODEL.ControlEntry}/`,
    method: 'post',
    body: { data: controlEntry },
    description: 'update control entry',
    matchers: {
      id: controlEntry.id,
      modelName: MODEL.ControlEntry,
      fields: { 'data.statusSelect': 'statusSelect' },
    },
  });
