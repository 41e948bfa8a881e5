import type { AppConfiguration } from '@yav/core';

/** The browser build comes from the server that it talks to. */
const ownServer = globalThis.location?.origin ?? '';

/** What this build of the app is set to. */
export const app_config: AppConfiguration = {
  testInstanceConfig: { defaultUrl: '', defaultUsername: '', defaultPassword: '' },
  releaseInstanceConfig: { url: ownServer, showUrlInput: true },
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
