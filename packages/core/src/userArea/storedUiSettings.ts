/*
 * Reads and writes the display settings as one object under a single storage key.
 */
import type { Theme } from '@yav/ui';
import { storage } from '../storage/storage';

const STORAGE_KEY = 'ui_config';

/** The display settings that the user chose on this phone. */
export type StoredUiSettings = {
  showFilter: boolean;
  showSubtitles: boolean;
  showToolbox: boolean;
  hideVirtualKeyboard: boolean;
  activeTheme: Theme;
  isColorBlind: boolean;
};

/**
 * The result is Partial because the stored fields are not checked; callers must expect gaps.
 */
export function readStoredUiSettings(): Partial<StoredUiSettings> | null {
  const settings = storage.getItem(STORAGE_KEY);
  // The null test is needed because typeof null is also 'object'.
  return settings !== null && typeof settings === 'object' ? settings : null;
}

export const storeUiSettings = (settings: StoredUiSettings) =>
  storage.setItem(STORAGE_KEY, settings);
