/*
 * Joins the model names of stock with those of manufacturing, so that the module needs one lookup
 * only.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as stockModels } from '../stock/models.ts';

export const models = {
  ...stockModels,
  ...modelNames(
    'apps.production',
    'Machine',
    'ManufOrder',
    'ObjectDescription',
    'OperationOrder',
    'OperationOrderDuration',
    'ProdProcessLine',
    'ProdProduct',
    'ProductionOrder',
    'WorkCenter',
  ),
};
