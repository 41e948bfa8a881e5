import { modelNames } from '../../suite/modelNames.ts';
import { models as projectModels } from '../project/models.ts';

export const models = {
  ...projectModels,
  ...modelNames('message', 'EmailAddress'),
};
