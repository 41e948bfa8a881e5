import { sortByOrder } from '@yav/ui';
import { Platform, type ViewStyle } from 'react-native';
import { checkNullString } from '../values/texts';
import type { FormContentItem } from './FormConfig';
import { isField } from './formLayout';

/** Level of the first root item; each following one lies a level lower. */
const ROOT_LEVEL = 50;

const getParent = (item: FormContentItem): string | null => {
  const parent = isField(item) ? item.parentPanel : item.parent;
  return checkNullString(parent) ? null : parent!;
};

export function getParentKey(key: string, items: FormContentItem[]): string | null {
  const item = items.find((other) => other.key === key);
  return item ? getParent(item) : null;
}

export function getNumberOfParent(key: string, items: FormContentItem[]): number {
  const parentKey = getParentKey(key, items);
  return parentKey == null ? 0 : 1 + getNumberOfParent(parentKey, items);
}

export function getRootParentIndex(key: string, items: FormContentItem[]): number {
  const parentKey = getParentKey(key, items);
  return parentKey == null
    ? items.findIndex((item) => item.key === key)
    : getRootParentIndex(parentKey, items);
}

/** Counted from the last item of the parent up. */
export function getIndexOfItemInParent(key: string, items: FormContentItem[]): number {
  const parentKey = getParentKey(key, items);
  if (parentKey == null) return 0;
  const siblings = sortByOrder(items.filter((item) => getParent(item) === parentKey));
  return siblings.reverse().findIndex((item) => item.key === key);
}

/** Earlier items lie above later ones, so that an open dropdown covers what follows it. */
export function getZIndex(items: FormContentItem[], key: string): number {
  const index = items.findIndex((item) => item.key === key);
  if (index === -1) return 0;
  const parentKey = getParent(items[index]);
  return parentKey == null
    ? ROOT_LEVEL - index
    : getZIndex(items, parentKey) + 2 + getIndexOfItemInParent(key, items);
}

/** On Android an open dropdown covers nothing, so that fields need no order there. */
export const getZIndexStyle = (zIndex: number): ViewStyle | undefined =>
  Platform.OS === 'android' ? undefined : { zIndex };
