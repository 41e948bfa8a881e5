import type { ImageSourcePropType } from 'react-native';
import type { RouteTable } from '../server/RouterProvider';

/** What the app shell sets for its users; a missing record counts as one without fields. */
export type AppConfiguration = {
  /** Values that the login screens pre-fill in a development build. */
  testInstanceConfig?: { defaultUrl: string; defaultUsername: string; defaultPassword: string };
  releaseInstanceConfig?: { url: string; showUrlInput: boolean };
  /** Registers the demo session when no connection session is stored yet. */
  isDemoSession?: boolean;
  demoSession?: { name: string; url: string; username: string };
  defaultLanguage?: string;
  defaultRequestLimit?: number;
  enableConnectionSessions?: boolean;
  /** Lets the user switch off the app's use of the network. */
  allowInternetConnectionBlock?: boolean;
  /** For servers of the older generation. */
  retrocompatibilityYAV6?: boolean;
  /** With the app's store listing on each platform. */
  versionCheckConfig?: { activate: boolean; android: string; ios: string };
  additionalRoutes?: Partial<RouteTable>;
  themeColorsConfig?: object;
  writingStylesConfig?: object;
  showModulesSubtitle?: boolean;
  logoFile?: ImageSourcePropType;
};

/** What the root navigator hands on to the screens that it shows. */
export type NavigatorConfiguration = Pick<
  AppConfiguration,
  | 'testInstanceConfig'
  | 'releaseInstanceConfig'
  | 'enableConnectionSessions'
  | 'logoFile'
  | 'versionCheckConfig'
>;
