/** A date object, milliseconds since the Unix epoch, or an ISO 8601 text. */
export type DateValue = Date | number | string;

const DATE_ALONE = /^(\d{4})-(\d{2})-(\d{2})$/;
const SPACE_BEFORE_TIME = /^(\d{4}-\d{2}-\d{2}) /;

/** A date without a time is that calendar day on this phone, not midnight in Greenwich. */
export function toDate(value: DateValue): Date {
  if (typeof value !== 'string') return new Date(value);

  const dateAlone = DATE_ALONE.exec(value);
  if (dateAlone) {
    return new Date(Number(dateAlone[1]), Number(dateAlone[2]) - 1, Number(dateAlone[3]));
  }
  return new Date(value.replace(SPACE_BEFORE_TIME, '$1T'));
}
