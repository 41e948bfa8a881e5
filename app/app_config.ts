import type { AppConfiguration } from '@yav/core';

/** What this build of the app is set to. */
export const app_config: AppConfiguration = {
  testInstanceConfig: { defaultUrl: '', defaultUsername: '', defaultPassword: '' },
  releaseInstanceConfig: { url: '', showUrlInput: true },
  isDemoSession: false,
  demoSession: { name: '', url: '', username: '' },
  defaultLanguage: 'en',
  defaultRequestLimit: 10,
  enableConnectionSessions: true,
  allowInternetConnectionBlock: false,
  retrocompatibilityYAV6: false,
  versionCheckConfig: {
    activate: true,
    android: 'market://details?id=com.yavmobile',
    ios: 'itms-apps://',
  },
};
