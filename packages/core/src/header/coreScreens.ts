import type { ModuleScreen } from '../modules/Module';
import { ProcessListScreen } from '../processes/ProcessListScreen';

/** The core's own screens, which every stack of the drawer can open. */
export const coreScreens: Record<string, ModuleScreen> = {
  ProcessListScreen: {
    title: 'Base_Loader_ProcessList',
    component: ProcessListScreen,
    options: { shadedHeader: false },
  },
};
