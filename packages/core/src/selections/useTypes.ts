import { useSyncExternalStore } from 'react';
import type { FormattedTypes } from './formatTypes';
import { getTypes } from './getTypes';
import { selectionProvider } from './selectionProvider';

function subscribe(onChange: () => void) {
  selectionProvider.registerCallback(onChange);
  return () => selectionProvider.unregisterCallback(onChange);
}

/** The selections by type key, field and code name: `StockMove.statusSelect.Planned`. */
export const useTypes = (): FormattedTypes => useSyncExternalStore(subscribe, getTypes);
