import type { FormattedTypes } from './formatTypes';
import type { Selection, SelectionName, SelectionTable } from './SelectionTable';

/** The selection of that name; none until its module's are registered. */
export const findSelection = (
  types: SelectionTable,
  { type, field = 'statusSelect' }: SelectionName,
): Selection | undefined => (types as object as FormattedTypes)[type]?.[field];
