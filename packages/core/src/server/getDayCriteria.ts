import { type DateValue, incrementDate, toDate } from '../values/calendar';
import type { SearchCriterion } from './SearchCriterion';

/**
 * Moments on these days of the phone's calendar, the last one included. Days of Greenwich would lack
 * the morning's records where the phone's day begins earlier.
 */
export const getDayCriteria = (
  fieldName: string,
  firstDay: DateValue,
  lastDay: DateValue = firstDay,
): SearchCriterion[] => [
  { fieldName, operator: '>=', value: incrementDate(toDate(firstDay), 0).toISOString() },
  { fieldName, operator: '<=', value: incrementDate(toDate(lastDay), 1).toISOString() },
];
