import type { SelectionItem } from './TypeObject';

/** The server writes numbers as texts; other texts and booleans are values of their own. */
function normaliseValue(value: SelectionItem['value']): SelectionItem['value'] {
  if (typeof value !== 'string' || value.trim() === '') return value;
  const number = Number(value);
  return Number.isNaN(number) ? value : number;
}

/** Below 0, 0 or above 0; what doesn't compare as numbers keeps its place. */
const compareNumbers = (left: unknown, right: unknown) =>
  left == null || right == null ? 0 : Number(left) - Number(right) || 0;

const compareItems = (left: SelectionItem, right: SelectionItem) =>
  left.order === right.order || (left.order == null && right.order == null)
    ? compareNumbers(left.value, right.value)
    : compareNumbers(left.order, right.order);

/** The items of a field, each completed by the declared item of the same value. */
export function buildSelectionList(
  source: SelectionItem[],
  declared: SelectionItem[],
): SelectionItem[] {
  return source
    .map((item) => {
      const value = normaliseValue(item.value);
      const declaredItem = declared.find((other) => normaliseValue(other.value) === value);
      return {
        ...declaredItem,
        title: item.title || declaredItem?.title,
        value,
        order: item.order ?? declaredItem?.order,
        color: item.color || declaredItem?.color,
        key: declaredItem?.key,
      };
    })
    .sort(compareItems);
}
