/*
 * Checks the round trip of the display settings: useStorageUpdater writes them, and
 * updateConfigFromStorage applies them in a freshly mounted tree. Each renderHook call gets its
 * own providers, so a second render stands for a new start of the app and shares only the storage
 * with the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ConfigProvider, ThemeProvider, useConfig, useTheme } from '@yav/ui';
import type { ReactNode } from 'react';
import { storage } from '../storage/storage';
import { useConfigUpdater } from './useConfigUpdater';
import { useStorageUpdater } from './useStorageUpdater';

const Providers = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <ConfigProvider>{children}</ConfigProvider>
  </ThemeProvider>
);

const useSettings = () => ({ ...useConfig(), ...useTheme(), ...useConfigUpdater() });

/**
 * Only this variant writes to the storage.
 */
function useStoredSettings() {
  useStorageUpdater();
  return useSettings();
}

beforeEach(() => storage.clearAll());

test('the next start finds the settings that the last one left', async () => {
  const before = await renderHook(useStoredSettings, { wrapper: Providers });
  await act(async () => {
    before.result.current.setShowToolbox(true);
    before.result.current.setFilterConfig(false);
    before.result.current.changeTheme('light');
  });

  // Uses the variant that does not write, because the writing one would store the defaults on
  // mount, over the values to be read back.
  const { result } = await renderHook(useSettings, { wrapper: Providers });
  // The defaults are the opposite of what was stored, so the next check can't pass by accident.
  expect(result.current).toMatchObject({ showToolbox: false, showFilter: true });
  await act(async () => result.current.updateConfigFromStorage());
  expect(result.current).toMatchObject({ showToolbox: true, showFilter: false });
  expect(result.current.activeTheme.key).toBe(before.result.current.activeTheme.key);
});

test('a stored theme that is gone leaves the current one', async () => {
  // isColorBlind is false so that the theme key is used at all, and showFilter is left out to show
  // that a missing setting changes nothing.
  storage.setItem('ui_config', { isColorBlind: false, activeTheme: { key: 'gone' } });
  const { result } = await renderHook(useSettings, { wrapper: Providers });
  const { activeTheme, showFilter } = result.current;

  await act(async () => result.current.updateConfigFromStorage());

  expect(result.current).toMatchObject({ activeTheme, showFilter });
});
