import type { SearchCriterion } from './SearchCriterion';

/** One "=" condition for each field; a filter that isn't set gives none. */
export const getEqualityCriteria = (filters: Record<string, unknown>): SearchCriterion[] =>
  Object.entries(filters)
    .filter(([, value]) => value != null)
    .map(([fieldName, value]) => ({ fieldName, operator: '=', value }));
