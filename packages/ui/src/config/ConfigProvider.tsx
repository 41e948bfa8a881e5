/*
 * Holds the UI config in a reducer and hands it down with its setters in one context, next to
 * contexts for control labels and the pop-up overlay. A setter dispatches its own name as the
 * action type; configReducer works out the next config, and a new context value is made only when
 * the config has changed. Outside the provider the context gives the defaults, with setters that
 * throw.
 */
import { createContext, type ReactNode, useMemo, useReducer } from 'react';
import type { Translator } from '../utils/texts';
import { configReducer } from './configReducer';
import { createLabels, LabelContext } from './labels';
import { PopupOverlayContext } from './PopupOverlayContext';
import { defaultUiConfig, type UiConfig, type UiConfigSetters } from './UiConfig';

/** What each setter answers when no provider is mounted. */
const unmountedMessages: Record<keyof UiConfigSetters, string> = {
  setFilterConfig: 'ConfigProvider should be mounted to set filter config',
  toggleFilterConfig: 'ConfigProvider should be mounted to toggle filter config',
  setVirtualKeyboardConfig: 'ConfigProvider should be mounted to set virtual keyboard config',
  toggleVirtualKeyboardConfig: 'ConfigProvider should be mounted to toggle virtual keyboard config',
  setShowSubtitles: 'ConfigProvider should be mounted to set subtitles config',
  setShowToolbox: 'ConfigProvider should be mounted to set showToolbox config',
  setActivityIndicator: 'ConfigProvider should be mounted to set Indicator config',
  setHeaderHeight: 'ConfigProvider should be mounted to set header height config',
  setBlockInteractionConfig:
    'ConfigProvider should be mounted to set blockInteractionConfig config',
  setNbDecimalDigitForQty: 'ConfigProvider should be mounted to set nbDecimalDigitForQty config',
  setNbDecimalDigitForUnitPrice:
    'ConfigProvider should be mounted to set nbDecimalDigitForUnitPrice config',
  setIsScrollEnabled: 'ConfigProvider should be mounted to set isScrollEnabled config',
};

/**
 * Makes one setter for each key of unmountedMessages, so that table decides which setters exist at
 * run time. Its type demands a message for every name in UiConfigSetters, which keeps the cast
 * below true.
 */
function buildSetters(
  build: (name: keyof UiConfigSetters) => (payload?: unknown) => void,
): UiConfigSetters {
  const names = Object.keys(unmountedMessages) as (keyof UiConfigSetters)[];
  return Object.fromEntries(names.map((name) => [name, build(name)])) as UiConfigSetters;
}

const unmountedSetters = buildSetters((name) => () => {
  throw new Error(unmountedMessages[name]);
});

export const ConfigContext = createContext<UiConfig & UiConfigSetters>({
  ...defaultUiConfig,
  ...unmountedSetters,
});

type ConfigProviderProps = {
  showModulesSubtitle?: boolean;
  /** Names the controls without a text for screen readers; English without it. */
  translator?: Translator;
  /** Drawn above each open pop-up too. */
  popupOverlay?: ReactNode;
  children?: ReactNode;
};

export function ConfigProvider({
  showModulesSubtitle,
  translator,
  popupOverlay,
  children,
}: ConfigProviderProps) {
  // Only the first render reads this initial state: a showModulesSubtitle that changes later
  // leaves showSubtitles as it is.
  const [config, dispatch] = useReducer(configReducer, {
    ...defaultUiConfig,
    showSubtitles: showModulesSubtitle ?? false,
  });
  // `dispatch` never changes: neither do the setters, which callers list in their effects.
  const setters = useMemo(
    () => buildSetters((type) => (payload) => dispatch({ type, payload })),
    [],
  );
  const value = useMemo(() => ({ ...config, ...setters }), [config, setters]);
  // A translator written inline is a new function at each render, and gives new labels each time;
  // one with a stable identity spares the components that read them.
  const labels = useMemo(() => createLabels(translator), [translator]);
  return (
    <ConfigContext.Provider value={value}>
      <LabelContext.Provider value={labels}>
        <PopupOverlayContext.Provider value={popupOverlay}>{children}</PopupOverlayContext.Provider>
      </LabelContext.Provider>
    </ConfigContext.Provider>
  );
}
