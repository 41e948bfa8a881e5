/*
 * Describes how the quality models hang together: a plan has lines, an entry has samples, and a
 * sample has its own lines, each pointing to a plan line. The lists are inverse relations, found
 * through the field named on the other model. The services read two of them by name, so a renamed
 * list must change there as well.
 */
import { inverse, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { models } from './models.ts';
import { notControlled } from './results.ts';

/**
 * Shared by samples and lines, whose defaults make a new record start as not controlled.
 */
const resultSelect: Array<[number, string]> = [
  [1, 'Not controlled'],
  [2, 'Compliant'],
  [3, 'Not compliant'],
];

export const definitions: Record<string, Model> = {
  [models.ControlPlan]: {
    relations: { controlPlanLinesList: inverse(models.ControlPlanLine, 'controlPlan') },
  },
  [models.ControlPlanLine]: {
    relations: {
      controlPlan: one(models.ControlPlan),
      characteristic: one(models.Characteristic),
    },
  },
  [models.ControlEntry]: {
    relations: {
      inspector: one(models.User),
      controlPlan: one(models.ControlPlan),
      controlEntrySamplesList: inverse(models.ControlEntrySample, 'controlEntry'),
    },
    selections: {
      statusSelect: [
        [1, 'Draft'],
        [2, 'In progress'],
        [3, 'Completed'],
        [4, 'Canceled'],
      ],
    },
  },
  [models.ControlEntrySample]: {
    relations: {
      controlEntry: one(models.ControlEntry),
      controlEntryPlanLinesList: inverse(models.ControlEntryPlanLine, 'controlEntrySample'),
    },
    selections: { resultSelect },
    defaults: { resultSelect: notControlled },
  },
  [models.ControlEntryPlanLine]: {
    relations: {
      controlEntrySample: one(models.ControlEntrySample),
      controlPlanLine: one(models.ControlPlanLine),
    },
    selections: { resultSelect },
    defaults: { resultSelect: notControlled },
  },
};
