/*
 * Draws the heading of a group as one line: an optional icon, the title and an optional count.
 * `position` decides how these parts are spread over the line, and also on which side the icon
 * carries its text. The colors come from the theme, except for an icon color that the caller
 * gives.
 */
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { NumberBubble } from '../values/NumberBubble';
import { InfoBubble } from '../widgets/InfoBubble';

/** What a grouped list shows above a group. */
export type GroupTopSeparator = {
  position?: 'left' | 'center' | 'right' | 'separate';
  iconName?: string;
  iconSize?: number;
  /**
   * Null counts like a missing color: the primary color of the theme is taken.
   */
  iconColor?: Color | null;
  iconText?: string;
  title?: string;
  titleSize?: number;
  numberItems?: number;
  numberSize?: number;
  /**
   * Swaps the number for a spinner, but only where `numberItems` is neither null nor 0; otherwise
   * neither of them is drawn.
   */
  loadingNumber?: boolean;
};

/**
 * These are values for `justifyContent`. With a title and a count but no icon, `separate` puts the
 * title at the left end and the count at the right end.
 */
const PLACES = {
  left: 'flex-start',
  center: 'center',
  right: 'flex-end',
  separate: 'space-between',
} as const;

export function TopSeparator({
  position = 'center',
  iconName,
  iconSize,
  iconColor,
  iconText,
  title,
  titleSize = 18,
  numberItems,
  numberSize,
  loadingNumber = false,
  isFirstItem = false,
}: GroupTopSeparator & { isFirstItem?: boolean }) {
  const Colors = useThemeColor();
  // The text beside the icon gets half of the window: 195 where the window is 390 wide. The hook
  // draws the line anew when the window changes its size, as on rotation.
  const { width } = useWindowDimensions();
  return (
    <View
      style={[
        styles.container,
        { justifyContent: PLACES[position] ?? 'center', marginTop: isFirstItem ? 5 : 15 },
      ]}
    >
      {iconName != null && (
        <InfoBubble
          iconName={iconName}
          badgeColor={iconColor ?? Colors.primaryColor}
          size={iconSize}
          indication={iconText}
          position={position === 'right' ? 'left' : 'right'}
          coloredBubble={false}
          style={styles.icon}
          textIndicationStyle={[styles.indication, { width: width / 2 }]}
        />
      )}
      <Text writingType="important" fontSize={titleSize}>
        {title}
      </Text>
      {numberItems != null &&
        numberItems !== 0 &&
        (loadingNumber ? (
          <ActivityIndicator
            size="small"
            color={Colors.inverseColor.background}
            style={styles.number}
          />
        ) : (
          <NumberBubble
            number={numberItems}
            color={Colors.inverseColor}
            isNeutralBackground
            size={numberSize}
            style={styles.number}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '90%',
    marginBottom: 2,
    zIndex: 1,
  },
  icon: { marginRight: 10 },
  indication: { top: -10 },
  number: { marginLeft: 10 },
});
