import { useSyncExternalStore } from 'react';
import { headerActionsProvider } from './HeaderActionsProvider';

/** What a screen has registered for its header, followed as long as the caller is mounted. */
export function useHeaderActions(actionID?: string | null) {
  const headers = useSyncExternalStore(headerActionsProvider.register, () =>
    headerActionsProvider.getHeaderOptions(actionID),
  );
  const genericHeaders = useSyncExternalStore(
    headerActionsProvider.registerGeneric,
    headerActionsProvider.getAllGenericHeaderActions,
  );
  return { headers, genericHeaders };
}
