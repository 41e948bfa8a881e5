/*
 * Brings the stored display settings back into the providers of the UI library. Nothing happens
 * until the caller runs updateConfigFromStorage, and settings that were never stored keep their
 * current value.
 */
import { useConfig, useTheme } from '@yav/ui';
import { useCallback } from 'react';
import { readStoredUiSettings } from './storedUiSettings';

export function useConfigUpdater() {
  const { setFilterConfig, setShowSubtitles, setShowToolbox, setVirtualKeyboardConfig } =
    useConfig();
  const { activateColorBlind, changeTheme } = useTheme();

  const updateConfigFromStorage = useCallback(() => {
    const settings = readStoredUiSettings();
    if (!settings) return;

    const { showFilter, showSubtitles, showToolbox, hideVirtualKeyboard } = settings;
    // Compares with undefined because a stored false is a choice that must be applied too.
    if (showFilter !== undefined) setFilterConfig(showFilter);
    if (showSubtitles !== undefined) setShowSubtitles(showSubtitles);
    if (showToolbox !== undefined) setShowToolbox(showToolbox);
    if (hideVirtualKeyboard !== undefined) setVirtualKeyboardConfig(hideVirtualKeyboard);

    // Colour-blind mode takes precedence over the stored theme. Otherwise only the key is passed
    // on, not the stored theme object.
    if (settings.isColorBlind === true) activateColorBlind();
    else if (settings.activeTheme) changeTheme(settings.activeTheme.key);
  }, [
    setFilterConfig,
    setShowSubtitles,
    setShowToolbox,
    setVirtualKeyboardConfig,
    activateColorBlind,
    changeTheme,
  ]);

  return { updateConfigFromStorage };
}
