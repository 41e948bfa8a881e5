import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect } from 'react';
import { headerActionsProvider } from './HeaderActionsProvider';
import type { HeaderOptions } from './HeaderOptions';

/**
 * Gives a screen's header its tools. The same screen may be open in several menus, each time for
 * another record, and all share one `actionID`: the one that comes to the front gives its own again.
 * Without an `actionID` there is no such header.
 */
export function useHeaderOptions(
  actionID: string | null,
  getOptions: () => HeaderOptions,
  dependencies: DependencyList,
) {
  // None where a module gives the tools of all its screens.
  const screen = useContext(NavigationContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest is the caller's.
  useEffect(() => {
    if (!actionID) return;
    const register = () => headerActionsProvider.registerModel(actionID, getOptions());
    if (screen?.isFocused() !== false) register();
    return screen?.addListener('focus', register);
  }, [screen, actionID, ...dependencies]);
}
