import type { Selection } from '@yav/core';
import type { ObjectCardText } from '@yav/ui';
import type { DateRow } from './getDates';

export const isUnderWay = (statuses: Partial<Selection> | undefined, status: unknown) =>
  status != null && [statuses?.InProgress, statuses?.StandBy].includes(status);

/** The dates on a card. What is being worked on has no end yet that is worth telling. */
export const getDateTexts = (
  [start, end]: DateRow[],
  { hasEnd }: { hasEnd: boolean },
): ObjectCardText[] => [
  {
    iconName: 'calendar-event',
    indicatorText: start?.title,
    displayText: start?.value,
    hideIf: !start?.value,
  },
  {
    iconName: 'calendar-check',
    indicatorText: end?.title,
    displayText: end?.value,
    hideIf: !end?.value || !hasEnd,
  },
];
