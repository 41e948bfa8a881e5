import { type ObjectFieldSchema, schemaContructor } from '@yav/core';

const { array, number, object, string, subObject } = schemaContructor;

/** What the searches and fetches of each field key ask the server for. */
export const quality_modelAPI: Record<string, ObjectFieldSchema> = {
  quality_controlEntry: object({
    inspector: subObject(),
    name: string(),
    controlEntrySamplesList: array().of(subObject()),
    entryDateTime: string(),
    statusSelect: number(),
    sampleCount: number(),
    controlPlan: subObject(),
  }),
  quality_controlEntrySample: object({
    fullName: string(),
    resultSelect: number(),
    entrySampleNbr: number(),
  }),
  quality_controlEntrySampleLine: object({
    name: string(),
    resultSelect: number(),
    controlPlanLine: object({
      id: number(),
      $version: number(),
      characteristic: subObject('name'),
    }),
    controlEntrySample: subObject('fullName'),
  }),
  quality_controlPlan: object({
    name: string(),
    controlPlanLinesList: array().of(subObject()),
  }),
};
