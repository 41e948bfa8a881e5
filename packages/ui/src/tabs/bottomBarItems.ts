import type { ReactNode } from 'react';
import type { Color } from '../theme/Color';
import { sortByOrder } from '../utils/lists';

export type BottomBarItem = {
  iconName: string;
  title?: string;
  /** Names the button to those who can't see it, where it has no title. */
  accessibilityLabel?: string;
  color?: Color | null;
  viewComponent?: ReactNode;
  onPress?: (() => void) | null;
  indicator?: number;
  disabled?: boolean;
  hidden?: boolean;
  order?: number;
  isActive?: boolean;
};

export type VisibleBottomBarItem = BottomBarItem & { key: string };

/** Keyed by the place in the given list, so that hiding an item never changes the others' keys. */
export function getVisibleItems(items?: BottomBarItem[] | null): VisibleBottomBarItem[] {
  return sortByOrder(
    (items ?? []).map((item, index) => ({ ...item, key: `bottomBar_item${index}` })),
  ).filter(({ hidden }) => !hidden);
}
