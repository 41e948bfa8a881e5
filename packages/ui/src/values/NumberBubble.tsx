/*
 * Draws a number in a coloured circle. The colour is the caller's or else the theme's primary one,
 * and the diameter is `size` or a share of the window's width. Corner radius and letter size are
 * computed from the diameter, so the proportions hold at each size.
 */
import { useMemo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { getNeutralColor } from '../theme/getNeutralColor';
import { useThemeColor } from '../theme/useThemeColor';

// A share of a tablet's width would be higher than the titles that the bubble stands beside.
const MAX_DEFAULT_SIZE = 32;

type NumberBubbleProps = {
  number?: number | string;
  color?: Color | null;
  isNeutralBackground?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

export const NumberBubble = ({
  number,
  color: givenColor,
  isNeutralBackground = true,
  size,
  style,
}: NumberBubbleProps) => {
  const colors = useThemeColor();
  const color = givenColor ?? colors.primaryColor;
  const window = useWindowDimensions();
  // 7% of the width: a window of 400 gives 28, and from about 458 on the cap of 32 holds. A given
  // `size` isn't capped.
  const diameter = size ?? Math.min(window.width * 0.07, MAX_DEFAULT_SIZE);

  // Both branches give a whole colour set, as background, border and letters are read from it
  // below.
  const bubbleColor = useMemo(
    () => (isNeutralBackground ? getNeutralColor(color, colors) : color),
    [color, colors, isNeutralBackground],
  );

  return (
    <View
      style={[
        styles.bubble,
        {
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          backgroundColor: bubbleColor.background_light,
          borderColor: bubbleColor.background,
        },
        style,
      ]}
    >
      <Text
        // The circle doesn't grow with the phone's letters.
        allowFontScaling={false}
        numberOfLines={1}
        fontSize={diameter * 0.55}
        textColor={bubbleColor.foreground}
      >
        {number}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  bubble: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
