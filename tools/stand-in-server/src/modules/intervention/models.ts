import { modelNames } from '../../suite/modelNames.ts';
import { models as projectModels } from '../project/models.ts';

export const models = {
  ...projectModels,
  ...modelNames('apps.contract', 'Contract', 'ContractVersion'),
  ...modelNames(
    'apps.intervention',
    'AnswerValue',
    'CustomerRequest',
    'Equipment',
    'EquipmentFamily',
    'EquipmentLine',
    'Intervention',
    'InterventionNote',
    'InterventionNoteType',
    'InterventionQuestion',
    'InterventionRange',
    'InterventionType',
    'Picture',
    'Range',
  ),
};
