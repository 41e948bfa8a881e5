import { modelNames } from '../../suite/modelNames.ts';
import { models as projectModels } from '../project/models.ts';

export const models = {
  ...projectModels,
  ...modelNames(
    'apps.hr',
    'EmployeeVehicle',
    'Expense',
    'KilometricAllowParam',
    'Timesheet',
    'TSTimer',
  ),
  ...modelNames('apps.base', 'Period'),
  // Hours may be spent on the making of something instead of on a project.
  ...modelNames('apps.production', 'ManufOrder', 'OperationOrder'),
  ...modelNames('studio', 'AppTimesheet'),
};
