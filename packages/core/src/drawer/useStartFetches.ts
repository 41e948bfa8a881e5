import { useEffect } from 'react';
import type { Module } from '../modules/Module';
import { usePermissionsFetcher } from '../permissions/usePermissionsFetcher';
import { useIsOpen } from '../screens/useIsOpen';
import { registerTypes } from '../selections/selectionProvider';
import { fetchRequiredConfig } from '../store/appConfigSlice';
import { fetchMetaModules } from '../store/metaModuleSlice';
import { useDispatch } from '../store/useDispatch';
import { useSameData } from '../values/useSameData';
import { useRenewedTexts } from './useRenewedTexts';

/** Asks the server for what decides about the menus and rights of the user who has logged in. */
export function useStartFetches(modules: Module[]): void {
  const dispatch = useDispatch();
  const fetchPermissions = usePermissionsFetcher();
  // A phone sends a few requests at a time: those of the first screen go first.
  const isOpen = useIsOpen();
  // Of every module: what the last user's settings switched off may be on for this one.
  const requiredConfig = useSameData([
    ...new Set(modules.flatMap((module) => module.requiredConfig ?? [])),
  ]);

  useEffect(() => {
    if (!isOpen) return;
    // The menus wait for the configurations. The types' many requests come after them: their
    // declared items serve in the meantime.
    dispatch(fetchRequiredConfig(requiredConfig)).then(registerTypes);
  }, [dispatch, isOpen, requiredConfig]);

  // The fetcher is another one for another user.
  useEffect(() => {
    dispatch(fetchMetaModules());
    return fetchPermissions();
  }, [dispatch, fetchPermissions]);

  useRenewedTexts();
}
