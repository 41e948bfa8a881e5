import { useEffect, useState } from 'react';
import {
  fetchOptionsOfHeaderKey,
  type GenericActionsByKey,
  headerActionsProvider,
} from './HeaderActionsProvider';

/** What a screen has registered for its header, followed as long as the caller is mounted. */
export function useHeaderActions(actionID?: string | null) {
  const [headerActions, setHeaderActions] = useState(headerActionsProvider.getAllHeaderActions);
  const [genericHeaders, setGenericHeaders] = useState<GenericActionsByKey>(
    headerActionsProvider.getAllGenericHeaderActions,
  );

  useEffect(() => {
    const followActions = (actions: typeof headerActions) => setHeaderActions({ ...actions });
    const followGeneric = (actions: GenericActionsByKey) => setGenericHeaders({ ...actions });
    headerActionsProvider.register(followActions);
    headerActionsProvider.registerGeneric(followGeneric);
    // What was registered between the first drawing and now.
    followActions(headerActionsProvider.getAllHeaderActions());

    return () => {
      headerActionsProvider.unregister(followActions);
      headerActionsProvider.unregisterGeneric(followGeneric);
    };
  }, []);

  return { headers: fetchOptionsOfHeaderKey(headerActions, actionID), genericHeaders };
}
