import { formatDateTime, getTypes, type Selection, type TextTranslator } from '@yav/core';

export type DateRow = { title: string; value: string };
type DateText = string | null | undefined;

/** Start and end of an order or operation, each as it was where it is past, else as planned. */
export function getDates(
  status: number | null | undefined,
  statuses: Partial<Selection> | null | undefined,
  plannedStartDate: DateText,
  plannedEndDate: DateText,
  realStartDate: DateText,
  realEndDate: DateText,
  { t }: Pick<TextTranslator, 't'>,
): DateRow[] {
  const planned = [plannedStartDate, plannedEndDate];
  const started = [realStartDate, plannedEndDate];
  const dates = new Map([
    [statuses?.Draft, planned],
    [statuses?.Planned, planned],
    [statuses?.InProgress, started],
    [statuses?.StandBy, started],
    [statuses?.Finished, [realStartDate, realEndDate]],
  ]).get(status ?? Number.NaN);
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

type OtherArguments = typeof getDates extends (
  status: never,
  statuses: never,
  ...others: infer Others
) => unknown
  ? Others
  : never;

/** The same with the statuses of orders or of operations. */
export const createDatesOf =
  (type: 'ManufOrder' | 'OperationOrder') =>
  (status: number | null | undefined, ...others: OtherArguments) =>
    getDates(status, getTypes()[type]?.statusSelect, ...others);
