import { createContext, type ReactNode, useMemo, useReducer } from 'react';
import { configReducer } from './configReducer';
import { defaultUiConfig, type UiConfig, type UiConfigSetters } from './UiConfig';

/** What each setter sets, as its error names it when no provider is mounted. */
const setterTargets: Record<keyof UiConfigSetters, string> = {
  setFilterConfig: 'set filter config',
  toggleFilterConfig: 'toggle filter config',
  setVirtualKeyboardConfig: 'set virtual keyboard config',
  toggleVirtualKeyboardConfig: 'toggle virtual keyboard config',
  setShowSubtitles: 'set subtitles config',
  setShowToolbox: 'set showToolbox config',
  setActivityIndicator: 'set Indicator config',
  setHeaderHeight: 'set header height config',
  setBlockInteractionConfig: 'set blockInteractionConfig config',
  setNbDecimalDigitForQty: 'set nbDecimalDigitForQty config',
  setNbDecimalDigitForUnitPrice: 'set nbDecimalDigitForUnitPrice config',
  setIsScrollEnabled: 'set isScrollEnabled config',
};

function buildSetters(
  build: (name: keyof UiConfigSetters) => (payload?: unknown) => void,
): UiConfigSetters {
  const names = Object.keys(setterTargets) as (keyof UiConfigSetters)[];
  return Object.fromEntries(names.map((name) => [name, build(name)])) as UiConfigSetters;
}

const unmountedSetters = buildSetters((name) => () => {
  throw new Error(`ConfigProvider should be mounted to ${setterTargets[name]}`);
});

export const ConfigContext = createContext<UiConfig & UiConfigSetters>({
  ...defaultUiConfig,
  ...unmountedSetters,
});

export type ConfigProviderProps = { showModulesSubtitle?: boolean; children?: ReactNode };

export function ConfigProvider({ showModulesSubtitle, children }: ConfigProviderProps) {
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
  return <ConfigContext.Provider value={value}>{children}</ConfigContext.Provider>;
}
