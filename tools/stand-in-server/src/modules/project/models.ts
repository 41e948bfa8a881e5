/*
 * Gathers the model names that the project module works with, keyed by short name, on top of those
 * of the sale module. The spreads run in order, so a later key replaces an equal earlier one.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as saleModels } from '../sale/models.ts';

export const models = {
  ...saleModels,
  ...modelNames(
    'apps.project',
    'Project',
    'ProjectPriority',
    'ProjectStatus',
    'ProjectTask',
    'ProjectTaskCategory',
    'ProjectTaskLink',
    'ProjectTaskLinkType',
    'ProjectTaskSection',
    'TaskStatus',
  ),
  ...modelNames('apps.businesssupport', 'ProjectVersion'),
  ...modelNames('apps.base', 'Site', 'Tag'),
  // What the figures of a project are made of.
  ...modelNames('apps.hr', 'ExpenseLine', 'TimesheetLine'),
  ...modelNames('studio', 'AppProject'),
};
