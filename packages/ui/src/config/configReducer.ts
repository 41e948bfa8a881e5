/*
 * Turns a setter's name and payload into the next UiConfig. The name picks a change from a table,
 * the change answers the fields to write, and the reducer merges them only if a value differs.
 */
import type { UiConfig, UiConfigSetters } from './UiConfig';

type ConfigAction = { type: keyof UiConfigSetters; payload?: unknown };

type Change = (config: UiConfig, payload: unknown) => Partial<UiConfig>;

const replace =
  (field: keyof UiConfig): Change =>
  (_config, payload) => ({ [field]: payload });

/**
 * Reads the current config and ignores the payload, so two toggles in a row cancel out even before
 * a new render.
 */
const toggle =
  (field: 'showFilter' | 'hideVirtualKeyboard'): Change =>
  (config) => ({ [field]: !config[field] });

const changes: Record<keyof UiConfigSetters, Change> = {
  setFilterConfig: replace('showFilter'),
  toggleFilterConfig: toggle('showFilter'),
  setVirtualKeyboardConfig: replace('hideVirtualKeyboard'),
  toggleVirtualKeyboardConfig: toggle('hideVirtualKeyboard'),
  setShowSubtitles: replace('showSubtitles'),
  setShowToolbox: replace('showToolbox'),
  setActivityIndicator: replace('showActivityIndicator'),
  setHeaderHeight: replace('headerHeight'),
  setBlockInteractionConfig: replace('blockInteractionConfig'),
  setNbDecimalDigitForQty: replace('nbDecimalDigitForQty'),
  setNbDecimalDigitForUnitPrice: replace('nbDecimalDigitForUnitPrice'),
  setIsScrollEnabled: replace('isScrollEnabled'),
};

export function configReducer(config: UiConfig, { type, payload }: ConfigAction): UiConfig {
  const change = changes[type](config, payload);
  // Setting headerHeight to 60 while it is 60 gives back the same object, so the context value
  // stays too. Objects compare by identity: an equal but newly made blockInteractionConfig counts
  // as a change.
  const isNew = Object.entries(change).some(
    ([field, value]) => !Object.is(config[field as keyof UiConfig], value),
  );
  return isNew ? { ...config, ...change } : config;
}
