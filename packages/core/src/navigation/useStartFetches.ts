import { useEffect, useState } from 'react';
import type { Module } from '../modules/Module';
import { usePermissionsFetcher } from '../permissions/usePermissionsFetcher';
import { registerTypes } from '../selections/selectionProvider';
import { fetchRequiredConfig } from '../store/appConfigSlice';
import { fetchMetaModules } from '../store/metaModuleSlice';
import { useDispatch } from '../store/useDispatch';

/** Asks the server for what decides about the menus and rights of the user who has logged in. */
export function useStartFetches(modules: Module[]): void {
  const dispatch = useDispatch();
  const fetchPermissions = usePermissionsFetcher();
  // Of every module: what the last user's settings switched off may be on for this one.
  const [requiredConfig] = useState(() => [
    ...new Set(modules.flatMap((module) => module.requiredConfig ?? [])),
  ]);

  useEffect(() => {
    dispatch(fetchRequiredConfig(requiredConfig));
  }, [dispatch, requiredConfig]);

  // The fetcher is another one for another user.
  useEffect(() => {
    dispatch(fetchMetaModules());
    fetchPermissions();
  }, [dispatch, fetchPermissions]);

  // Last: one request for each selection type, whose declared items serve in the meantime.
  useEffect(() => registerTypes(), []);
}
