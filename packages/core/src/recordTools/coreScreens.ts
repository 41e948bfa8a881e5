import type { ModuleScreens } from '../modules/Module';
import { lazyScreen } from '../screens/lazyScreen';

/** The core's own screens, which every stack of the drawer can open. */
export const coreScreens: ModuleScreens = {
  AttachedFilesScreen: {
    title: 'Base_AttachedFiles',
    component: lazyScreen(
      () => import('../attachments/AttachedFilesScreen'),
      'AttachedFilesScreen',
    ),
    actionID: 'core_attachedFiles_details',
    options: { shadedHeader: false },
  },
  MailMessageScreen: {
    title: 'Base_MailMessages',
    component: lazyScreen(() => import('../messages/MailMessageScreen'), 'MailMessageScreen'),
    actionID: 'core_mailMessage_details',
    options: { shadedHeader: false },
  },
  BarcodeDisplayScreen: {
    title: 'Base_Barcode',
    component: lazyScreen(() => import('./BarcodeDisplayScreen'), 'BarcodeDisplayScreen'),
    actionID: 'core_barcode_details',
    options: { shadedHeader: true },
  },
  JsonFieldScreen: {
    title: 'Base_MetaJsonFields',
    component: lazyScreen(() => import('../customFields/JsonFieldScreen'), 'JsonFieldScreen'),
    actionID: 'core_metaJsonFields_details',
    options: { shadedHeader: true },
  },
  ProcessListScreen: {
    title: 'Base_Loader_ProcessList',
    component: lazyScreen(() => import('../processes/ProcessListScreen'), 'ProcessListScreen'),
    options: { shadedHeader: false },
  },
};
