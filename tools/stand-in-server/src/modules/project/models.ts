import { modelNames } from '../../suite/modelNames.ts';
import { models as stockModels } from '../stock/models.ts';

export const models = {
  ...stockModels,
  ...modelNames('apps.project', 'Project'),
};
