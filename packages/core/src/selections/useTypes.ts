import { useSyncExternalStore } from 'react';
import { getTypes } from './getTypes';
import type { SelectionTable } from './SelectionTable';
import { selectionProvider } from './selectionProvider';

/** The selections by type key, field and code name: `StockMove.statusSelect.Planned`. */
export const useTypes = (): SelectionTable =>
  useSyncExternalStore(selectionProvider.registerCallback, getTypes);
