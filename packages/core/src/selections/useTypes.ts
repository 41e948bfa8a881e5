import { useSyncExternalStore } from 'react';
import type { FormattedTypes } from './formatTypes';
import { getTypes } from './getTypes';
import { selectionProvider } from './selectionProvider';

/** The selections by type key, field and code name: `StockMove.statusSelect.Planned`. */
export const useTypes = (): FormattedTypes =>
  useSyncExternalStore(selectionProvider.registerCallback, getTypes);
