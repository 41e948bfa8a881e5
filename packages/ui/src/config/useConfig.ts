/*
 * Reads the config and its setters from the nearest ConfigProvider, or the defaults with throwing
 * setters where there is none.
 */
import { useContext } from 'react';
import { ConfigContext } from './ConfigProvider';
import type { UiConfig, UiConfigSetters } from './UiConfig';

export function useConfig(): UiConfig & UiConfigSetters {
  return useContext(ConfigContext);
}
