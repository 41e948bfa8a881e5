import type { AppConfiguration } from './AppConfiguration';

/** What the root navigator hands to the screens before the login. */
export type LoginRouteParams = Pick<
  AppConfiguration,
  'testInstanceConfig' | 'releaseInstanceConfig' | 'logoFile'
>;

/** On in no shipped build: fills the login from the configuration's test instance. */
export const modeDebug = false as boolean;

/** The address to start from: the last one used, else the configured one. */
export function getStartUrl(
  lastUrl: string | null | undefined,
  baseUrl: string | null | undefined,
  { testInstanceConfig, releaseInstanceConfig }: LoginRouteParams,
) {
  const configured = modeDebug ? testInstanceConfig?.defaultUrl : releaseInstanceConfig?.url;
  return lastUrl ?? baseUrl ?? configured;
}
