/*
 * Gathers the model names that the sale files use as keys, adding its own to those of the CRM
 * module.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as crmModels } from '../crm/models.ts';

/**
 * With equal keys the later spread wins over crmModels.
 */
export const models = {
  ...crmModels,
  ...modelNames(
    'apps.sale',
    'Cart',
    'CartLine',
    'ComplementaryProduct',
    'Configurator',
    'SaleConfig',
  ),
  ...modelNames('apps.account', 'FiscalPosition'),
  ...modelNames(
    'apps.base',
    'PartnerPriceList',
    'PriceList',
    'PriceListLine',
    'ProductCompany',
    'ProductMultipleQty',
    'ProductVariantAttr',
    'ProductVariantConfig',
    'ProductVariantValue',
    'TradingName',
  ),
};
