/*
 * Describes what callers hand to a card: texts and badges, each kind in a group with a style for
 * its container. An entry carries its content, its place in the order and its own conditions for
 * being shown.
 */
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Color } from '../theme/Color';

export type ObjectCardText = {
  displayText?: string | number | null;
  indicatorText?: string | null;
  iconName?: string;
  size?: number;
  color?: string | null;
  style?: StyleProp<TextStyle>;
  isTitle?: boolean;
  /**
   * Undefined takes the default for titles or other texts; null means no limit in a plain text.
   */
  numberOfLines?: number | null;
  hideIf?: boolean;
  hideIfNull?: boolean;
  order?: number | null;
  /**
   * Replaces the whole text unless hideIf is set; null falls back to the other fields.
   */
  customComponent?: ReactElement | null;
};

export type ObjectCardBadge = {
  displayText?: string | number | null;
  color?: Color | null;
  style?: StyleProp<ViewStyle>;
  /**
   * Hides the badge only when it is exactly false, so a count of 0 doesn't.
   */
  showIf?: boolean | number | null;
  order?: number | null;
  customComponent?: ReactNode;
};

export type ObjectCardTextGroup = { items?: ObjectCardText[]; style?: StyleProp<ViewStyle> };

export type ObjectCardBadgeGroup = {
  /** False stands for a badge that the caller writes only under a condition. */
  items?: (ObjectCardBadge | false)[];
  style?: StyleProp<ViewStyle>;
  fixedOnRightSide?: boolean;
};
