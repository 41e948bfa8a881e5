/*
 * Filters a list by fields of related records, with one criterion or with several given as
 * parallel arrays. An item has to meet all of them, each by the loose match of areObjectsEquals.
 */
import { areObjectsEquals } from './areObjectsEquals';

type OneOrMore<Value> = Value | Value[];
type Criterion = { parent: string; child: string; value: unknown };

/**
 * An item without the related record fails the criterion instead of throwing.
 */
const matches = (item: Record<string, any>, { parent, child, value }: Criterion) =>
  item[parent] != null && areObjectsEquals(item[parent][child], value);

function toCriteria(parents: string[], children: string[], values: unknown[]): Criterion[] {
  if (
    parents.length === 0 ||
    parents.length !== children.length ||
    parents.length !== values.length
  ) {
    throw new Error('Filter criteria params length condition is not fulfilled');
  }
  // Empty texts are dropped only after the pairing by index, as dropping them before would join
  // fields to the wrong values.
  return parents
    .map((parent, index) => ({ parent, child: children[index], value: values[index] }))
    .filter(({ value }) => value !== '');
}

/** The items whose field of a related record matches a value; an empty text restricts nothing. */
export function filterList<Item extends Record<string, any>>(
  list: Item[],
  parentField: OneOrMore<string>,
  childField: OneOrMore<string>,
  value: unknown,
): Item[] {
  if (value === '' || !list?.length) return list;

  const criteria =
    Array.isArray(parentField) && Array.isArray(childField) && Array.isArray(value)
      ? toCriteria(parentField, childField, value)
      : [{ parent: parentField as string, child: childField as string, value }];
  return list.filter((item) => criteria.every((criterion) => matches(item, criterion)));
}
