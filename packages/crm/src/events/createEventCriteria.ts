import { type Criteria, getNextMonth, getPreviousMonth } from '@yav/core';

/** The events that take place, at least in part, from a month before the date to a month after it. */
export function createEventCriteria(date = new Date()): Criteria {
  const from = getPreviousMonth(date).toISOString();
  const to = getNextMonth(date).toISOString();
  const between = (endField: string): Criteria[number] => ({
    operator: 'and',
    criteria: [
      { fieldName: endField, operator: '>=', value: from },
      { fieldName: 'startDateTime', operator: '<=', value: to },
    ],
  });
  return [{ operator: 'or', criteria: [between('startDateTime'), between('endDateTime')] }];
}
