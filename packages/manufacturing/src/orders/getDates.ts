/*
 * Chooses the start and end to show for an order or operation by its status, and formats them
 * under translated titles. `getDates` looks the status up in a map of date pairs, and
 * `createDatesOf` binds it to the statuses of one type. Those are read at each call, so types that
 * arrive after the module has loaded are still found.
 */
import { formatDateTime, getTypes, type Selection, type TextTranslator } from '@yav/core';

export type DateRow = { title: string; value: string };
type DateText = string | null | undefined;
type DateArguments = [
  plannedStartDate: DateText,
  plannedEndDate: DateText,
  realStartDate: DateText,
  realEndDate: DateText,
  translator: Pick<TextTranslator, 't'>,
];

/** Start and end of an order or operation, each as it was where it is past, else as planned. */
export function getDates(
  status: number | null | undefined,
  statuses: Partial<Selection> | null | undefined,
  ...[plannedStartDate, plannedEndDate, realStartDate, realEndDate, { t }]: DateArguments
): DateRow[] {
  const planned = [plannedStartDate, plannedEndDate];
  // Begun but not finished: the real start goes with the end that is still planned.
  const started = [realStartDate, plannedEndDate];
  // Without loaded statuses all five keys are undefined and fall together into one entry. A
  // missing status is looked up as NaN, which equals none of the keys, so it can't hit that entry
  // by accident.
  const dates = new Map([
    [statuses?.Draft, planned],
    [statuses?.Planned, planned],
    [statuses?.InProgress, started],
    [statuses?.StandBy, started],
    [statuses?.Finished, [realStartDate, realEndDate]],
  ]).get(status ?? Number.NaN);
  // The empty list makes `getDateTexts` hide both lines, so a card with an unmapped status still
  // renders.
  if (!dates) {
    console.warn(`Status provided with value ${status} is not supported`);
    return [];
  }
  const titles = [t('Manufacturing_StartDate'), t('Manufacturing_EndDate')];
  return titles.map((title, index) => ({
    title: `${title} :`,
    value: formatDateTime(dates[index], t('Base_DateTimeFormat')),
  }));
}

/** The same with the statuses of orders or of operations. */
export const createDatesOf =
  (type: 'ManufOrder' | 'OperationOrder') =>
  (status: number | null | undefined, ...dates: DateArguments) =>
    getDates(status, getTypes()[type]?.statusSelect, ...dates);
