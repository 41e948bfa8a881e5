import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { FillingMethod } from './form/ControlEntry';

declare module '@yav/core' {
  interface ScreenParams {
    ControlEntryListScreen: undefined;
    ControlEntryDetailsScreen: { controlEntryId: number };
    ControlEntryFormScreen: {
      controlEntryId: number;
      selectedMode: FillingMethod;
      /** The sample to start with. */
      sampleId?: number;
    };
  }
}

export const ControlEntryListScreen = lazyScreen(
  () => import('./controlEntries/ControlEntryListScreen'),
  'ControlEntryListScreen',
);
export const ControlEntryDetailsScreen = lazyScreen(
  () => import('./details/ControlEntryDetailsScreen'),
  'ControlEntryDetailsScreen',
);
export const ControlEntryFormScreen = lazyScreen(
  () => import('./form/ControlEntryFormScreen'),
  'ControlEntryFormScreen',
);

const options = { shadedHeader: false };

export const QualityScreens: ModuleScreens = {
  ControlEntryListScreen: {
    title: 'Quality_ControlEntries',
    component: ControlEntryListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ControlEntryDetailsScreen: {
    title: 'Quality_ControlEntry',
    component: ControlEntryDetailsScreen,
    actionID: 'quality_controlEntry_details',
    options,
  },
  ControlEntryFormScreen: {
    title: 'Quality_ControlEntry',
    component: ControlEntryFormScreen,
    options,
  },
};
