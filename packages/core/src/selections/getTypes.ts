import { type FormattedTypes, formatTypes, type SelectionEntry } from './formatTypes';
import type { SelectionTable } from './SelectionTable';
import { selectionProvider } from './selectionProvider';

let formattedEntries: SelectionEntry[] | undefined;
let types: FormattedTypes = {};

/** The registry as it is now. The same record until the registry changes. */
export function getTypes(): SelectionTable {
  const entries = selectionProvider.getSelectionTypes();
  if (entries !== formattedEntries) {
    types = formatTypes(entries);
    formattedEntries = entries;
  }
  return types as object as SelectionTable;
}
