/*
 * Draws a small icon over an edge or corner of a larger one, with both inside a single Pressable.
 * A named preset and free offsets feed the style of the absolutely placed wrapper around the small
 * icon, and the pair reacts to presses only when touchable is set.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLabels } from '../config/labels';
import { Icon, type IconProps } from '../elements/Icon';
import { getTouchSlop } from '../utils/commonStyles';

type Offsets = { top?: number; right?: number; bottom?: number; left?: number };

/**
 * Negative offsets push the small icon past the edge of the big one.
 */
const positions = {
  left: { left: -10 },
  top: { top: -10 },
  right: { right: -10 },
  bottom: { bottom: -10 },
  'bottom-right': { bottom: -10, right: -10 },
  'bottom-left': { bottom: -7, left: -10 },
  'top-left': { top: -10, left: -10 },
  'top-right': { top: -10, right: -10 },
} satisfies Record<string, Offsets>;

type DoubleIconProps = {
  /**
   * Spread after size, so a size given in it wins over the size prop. The same goes for
   * topIconConfig, which otherwise gets 0.6 of size: 18 gives 10.8.
   */
  bottomIconConfig: IconProps;
  topIconConfig: IconProps;
  size?: number;
  predefinedPosition?: keyof typeof positions;
  /**
   * Comes after the preset in the style list, so it replaces just the sides it names: 'top-right'
   * with { top: 0 } ends as top 0, right -10.
   */
  topIconPosition?: Offsets;
  touchable?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function DoubleIcon({
  bottomIconConfig,
  topIconConfig,
  size = 18,
  predefinedPosition,
  topIconPosition,
  touchable = false,
  onPress,
  style,
}: DoubleIconProps) {
  const { getIconLabel } = useLabels();
  return (
    <Pressable
      disabled={!touchable}
      accessibilityRole={touchable ? 'button' : undefined}
      accessibilityLabel={touchable ? getIconLabel(bottomIconConfig.name) : undefined}
      hitSlop={getTouchSlop(size)}
      onPress={onPress}
      style={[styles.area, style]}
    >
      <View>
        <Icon size={size} {...bottomIconConfig} />
        <View
          style={[
            styles.top,
            predefinedPosition != null && positions[predefinedPosition],
            topIconPosition,
          ]}
        >
          <Icon size={size * 0.6} {...topIconConfig} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  top: { position: 'absolute' },
});
