import { filterChipCriteria, type SelectedChip } from '../values/lists';
import type { Criteria } from './SearchCriterion';

/** For each field: one of the chosen items. A filter without a choice restricts nothing. */
export const getChoiceCriteria = (
  choices: Record<string, SelectedChip[] | null | undefined>,
): Criteria =>
  Object.entries(choices)
    .filter(([, chosen]) => Array.isArray(chosen) && chosen.length > 0)
    .map(([fieldName, chosen]) => filterChipCriteria(chosen, fieldName));
