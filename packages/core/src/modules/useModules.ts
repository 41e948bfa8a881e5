/*
 * Gives components the current modules and a lookup by name, in an object that stays the same
 * until the list changes.
 */
import { useMemo, useSyncExternalStore } from 'react';
import { modulesProvider } from './modulesProvider';

export function useModules() {
  const modules = useSyncExternalStore(
    modulesProvider.registerCallback,
    modulesProvider.getModules,
  );

  return useMemo(
    () => ({
      modules,
      checkModule: (name: string) => modules.some((module) => module.name === name),
    }),
    [modules],
  );
}
