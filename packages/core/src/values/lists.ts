/*
 * Filters lists of loosely typed records and finds the item dated nearest to now. The filters
 * return the list they were given when the value or the chips restrict nothing, so a caller must
 * not take the result for a copy. filterList compares loosely through areObjectsEquals, while the
 * chip and sub-list filters use strict equality. The search by date skips items without a valid
 * date text.
 */
import { isDate, toDate } from './calendar';
import type { LooseRecord } from './records';
import { stringNoAccent } from './texts';

const toPlainText = (text: string) => stringNoAccent(text).toLowerCase();

/** A loose match: of two texts, the first has to contain the second, whatever case and accents. */
export function areObjectsEquals(first: unknown, second: unknown): boolean {
  // Null matches nothing, not even null, and 5 doesn't match "5".
  if (first == null || second == null || typeof first !== typeof second) return false;
  if (typeof first === 'string' && typeof second === 'string') {
    // The order of arguments counts: "Élodie" matches "elo", but not the other way round.
    return toPlainText(first).includes(toPlainText(second));
  }
  // Compares the JSON texts, so records with the same fields in another order are different.
  return JSON.stringify(first) === JSON.stringify(second);
}

/**
 * The key is compared with ===, so it needs the same type as the field.
 */
export type SelectedChip = { key: unknown };

export function filterChip<Item extends LooseRecord>(
  list: Item[] | null | undefined,
  selectedChips: SelectedChip[] | null | undefined,
  fieldName: string,
): Item[] {
  if (!Array.isArray(list) || list.length === 0) return [];
  // No chip chosen means no restriction, not an empty result.
  if (!Array.isArray(selectedChips) || selectedChips.length === 0) return list;
  return list.filter((item) => selectedChips.some(({ key }) => key === item[fieldName]));
}

export const filterChipCriteria = (
  selectedChips: SelectedChip[] | null | undefined,
  fieldName: string,
) => ({
  operator: 'OR' as const,
  criteria: (Array.isArray(selectedChips) ? selectedChips : []).map(({ key }) => ({
    fieldName,
    operator: '=' as const,
    value: key,
  })),
});

type OneOrMore<Value> = Value | Value[];
type Criterion = { parent: string; child: string; value: unknown };

/**
 * The optional related record is checked first, as reading a field of null would throw.
 */
const matches = (item: LooseRecord, { parent, child, value }: Criterion) =>
  item[parent] != null && areObjectsEquals(item[parent][child], value);

function toCriteria(parents: string[], children: string[], values: unknown[]): Criterion[] {
  // The three arrays are read by index, so a missing entry would leave a criterion incomplete.
  if (
    parents.length === 0 ||
    parents.length !== children.length ||
    parents.length !== values.length
  ) {
    throw new Error('Filter criteria params length condition is not fulfilled');
  }
  // Values ['x', ''] leave one criterion, for the first pair; filtering before the pairing would
  // shift the indexes.
  return parents
    .map((parent, index) => ({ parent, child: children[index], value: values[index] }))
    .filter(({ value }) => value !== '');
}

/** The items whose field of a related record matches a value; an empty text restricts nothing. */
export function filterList<Item extends LooseRecord>(
  list: Item[],
  parentField: OneOrMore<string>,
  childField: OneOrMore<string>,
  value: unknown,
): Item[] {
  if (value === '' || !list?.length) return list;

  // Only three arrays together make several criteria; otherwise the arguments form a single one.
  const criteria =
    Array.isArray(parentField) && Array.isArray(childField) && Array.isArray(value)
      ? toCriteria(parentField, childField, value)
      : [{ parent: parentField as string, child: childField as string, value }];
  // With no criteria left, every() is true and all items stay.
  return list.filter((item) => criteria.every((criterion) => matches(item, criterion)));
}

/**
 * Unless the value is an empty text, each item needs its sub-list; null elements inside it are
 * passed over.
 */
export const filterListContain = <Item extends LooseRecord>(
  list: Item[],
  subListField: string,
  fieldName: string,
  value: unknown,
): Item[] =>
  value === ''
    ? list
    : list.filter((item) =>
        item[subListField].some((element: LooseRecord | null) => element?.[fieldName] === value),
      );

/** The item whose date is the nearest on one side of now; of equal dates the first. */
function getClosestItem<Item extends LooseRecord>(
  list: Item[] | null | undefined,
  dateField: string,
  side: 'past' | 'future',
): Item | null {
  // Read once, so that all items are measured from the same moment.
  const now = Date.now();
  let closest: Item | null = null;
  let shortest = Number.POSITIVE_INFINITY;
  for (const item of Array.isArray(list) ? list : []) {
    // Keeps missing and malformed dates away from toDate.
    if (!isDate(item[dateField])) continue;
    const time = toDate(item[dateField]).getTime();
    const distance = side === 'past' ? now - time : time - now;
    // Above 0 leaves out the other side and now itself; the strict < keeps the first of equal
    // dates. For 'past', items 2 and 5 hours old give the first.
    if (distance > 0 && distance < shortest) [closest, shortest] = [item, distance];
  }
  return closest;
}

/** The item with the latest date before now. */
export const getLastItem = <Item extends LooseRecord>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null => getClosestItem(list, dateField, 'past');

/** The item with the earliest date after now. */
export const getNextItem = <Item extends LooseRecord>(
  list: Item[] | null | undefined,
  dateField: string,
): Item | null => getClosestItem(list, dateField, 'future');
