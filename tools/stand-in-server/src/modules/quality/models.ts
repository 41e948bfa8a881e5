/*
 * Adds the model names of the quality module to the base ones, keyed by short name.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as baseModels } from '../base/models.ts';

export const models = {
  ...baseModels,
  ...modelNames(
    'apps.quality',
    'Characteristic',
    'ControlEntry',
    'ControlEntryPlanLine',
    'ControlEntrySample',
    'ControlPlan',
    'ControlPlanLine',
  ),
};
