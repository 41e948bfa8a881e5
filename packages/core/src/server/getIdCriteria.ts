import type { Criteria } from './SearchCriterion';

/** Records by their ids. None can match where there is no id: a search then asks nothing. */
export const getIdCriteria = (ids: number[] | null | undefined): Criteria | null =>
  ids?.length ? [{ fieldName: 'id', operator: 'in', value: ids }] : null;
