import { useConfig, useTheme } from '@yav/ui';
import { useEffect } from 'react';
import { storeUiSettings } from './storedUiSettings';

/** Keeps the display settings on the phone as long as the caller shows them. */
export function useStorageUpdater() {
  const { showFilter, showSubtitles, showToolbox, hideVirtualKeyboard } = useConfig();
  const { activeTheme, isColorBlind } = useTheme();

  useEffect(() => {
    storeUiSettings({
      showFilter,
      showSubtitles,
      showToolbox,
      hideVirtualKeyboard,
      activeTheme,
      isColorBlind,
    });
  }, [showFilter, showSubtitles, showToolbox, hideVirtualKeyboard, activeTheme, isColorBlind]);
}
