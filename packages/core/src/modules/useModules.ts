import { useMemo, useSyncExternalStore } from 'react';
import { modulesProvider } from './modulesProvider';

function subscribe(onChange: () => void) {
  modulesProvider.registerCallback(onChange);
  return () => modulesProvider.unregisterCallback(onChange);
}

const getModules = () => modulesProvider.getModules();

export function useModules() {
  const modules = useSyncExternalStore(subscribe, getModules);

  return useMemo(
    () => ({
      modules,
      checkModule: (name: string) => modules.some((module) => module.name === name),
    }),
    [modules],
  );
}
