import { modelNames } from '../../suite/modelNames.ts';

/** Models that every module of the suite builds on. */
export const models = {
  ...modelNames('auth', 'Permission', 'Role', 'Group', 'User'),
  ...modelNames('dms', 'DMSFile'),
  ...modelNames('mail', 'MailMessage', 'MailFlags', 'MailFollower'),
  ...modelNames('team', 'Team'),
  ...modelNames(
    'meta',
    'MetaAction',
    'MetaField',
    'MetaFile',
    'MetaJsonField',
    'MetaModel',
    'MetaModule',
    'MetaPermission',
    'MetaPermissionRule',
  ),
  ...modelNames('apps.mobilesettings', 'MobileDashboard', 'MobileWebView'),
  ...modelNames(
    'apps.base',
    'Address',
    'Company',
    'Currency',
    'Language',
    'Localization',
    'Partner',
    'PrintingTemplate',
    'Product',
    'ProductCategory',
    'ProductFamily',
    'ProductVariant',
    'TraceBack',
    'Unit',
  ),
  ...modelNames('apps.hr', 'Employee'),
};
