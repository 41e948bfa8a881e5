/*
 * Takes the modules from the provider, schedules their background functions along with the app's
 * own clean-up of processes, and refills the registries when the list changes.
 */
import { useEffect, useMemo } from 'react';
import { processProvider } from '../processes/processProvider';
import { mergeModuleModels } from './mergeModuleModels';
import { useBackgroundFunction } from './useBackgroundFunction';
import { useModules } from './useModules';

/** Keeps the registries in step with the modules, and their background work going. */
export function useModulesInitialisation() {
  const { modules } = useModules();
  // Without the memo each render would pass a new array and restart the five minutes.
  const backgroundFunctions = useMemo(
    () => [
      ...modules.flatMap((module) => module.backgroundFunctions ?? []),
      processProvider.removeOldProcesses,
    ],
    [modules],
  );

  useBackgroundFunction(backgroundFunctions);
  useEffect(() => mergeModuleModels(modules), [modules]);

  return { modules };
}
