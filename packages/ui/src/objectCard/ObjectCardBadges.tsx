/*
 * Draws a card's badges in one view. The entries are put in order first, then BadgeEntry settles
 * for each whether it becomes its own component, nothing at all or a themed Badge.
 */
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Badge } from '../feedback/Badge';
import { useThemeColor } from '../theme/useThemeColor';
import { type Ordered, sortByOrder } from '../utils/lists';
import { checkNullString } from '../utils/texts';
import type { ObjectCardBadge, ObjectCardBadgeGroup } from './objectCardEntries';

function BadgeEntry({ displayText, color, style, showIf, customComponent }: ObjectCardBadge) {
  const colors = useThemeColor();

  // Comes before the checks below, so showIf and an absent text have no say over a custom
  // component.
  if (customComponent != null) {
    return <Fragment>{customComponent}</Fragment>;
  }
  // Compared with false itself: a showIf of 0, null or undefined still lets the badge through.
  if (showIf === false || checkNullString(displayText)) {
    return null;
  }

  return <Badge title={`${displayText}`} color={color ?? colors.primaryColor} style={style} />;
}

type ObjectCardBadgesProps = {
  items: ObjectCardBadgeGroup['items'];
  style?: StyleProp<ViewStyle>;
};

export function ObjectCardBadges({ items, style }: ObjectCardBadgesProps) {
  return (
    <View style={style}>
      {sortByOrder(items as Ordered[]).map((entry, index) => (
        <BadgeEntry key={index} {...entry} />
      ))}
    </View>
  );
}
