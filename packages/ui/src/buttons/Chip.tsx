/*
 * A rounded chip with a short title that shows whether it is selected and can be pressed. It keeps
 * no state of its own: the caller passes selected and changes it in onPress. The selected look
 * uses the full colour, and the unselected look a neutral one derived from the same colour.
 */
import { useMemo } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { getNeutralColor } from '../theme/getNeutralColor';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import { sliceString } from '../utils/texts';

/**
 * Counted in characters and applied before drawing, so it holds whatever the chip's width or
 * numberOfLines.
 */
const MAX_TITLE_LENGTH = 23;

type ChipProps = {
  title: string;
  selected?: boolean;
  /**
   * Also shapes the unselected chip, whose neutral colour is derived from it. Null or undefined
   * means the primary colour.
   */
  selectedColor?: Color | null;
  onPress?: () => void;
  /**
   * Switches off presses and is announced as disabled, but leaves the colours as they are.
   */
  readonly?: boolean;
  /**
   * Without it the chip takes 40 % of the window: 160 in a window 400 wide, with the horizontal
   * margins added outside.
   */
  width?: DimensionValue;
  marginHorizontal?: number;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

export const Chip = ({
  title,
  selected = false,
  selectedColor,
  onPress,
  readonly = false,
  width,
  marginHorizontal = 12,
  numberOfLines,
  style,
}: ChipProps) => {
  const colors = useThemeColor();
  const window = useWindowDimensions();

  const chipColor = useMemo(() => {
    const color = selectedColor ?? colors.primaryColor;
    return selected ? color : getNeutralColor(color, colors);
  }, [colors, selected, selectedColor]);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected, disabled: readonly }}
      activeOpacity={0.8}
      disabled={readonly}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[
        styles.chip,
        {
          width: width ?? window.width * 0.4,
          marginHorizontal,
          backgroundColor: chipColor.background_light,
          borderColor: chipColor.background,
          ...castShadow(colors.secondaryColor.background, 0.3, 3),
        },
        style,
      ]}
    >
      <Text
        fontSize={14}
        numberOfLines={numberOfLines}
        textColor={chipColor.foreground}
        style={styles.title}
      >
        {sliceString(title ?? '', MAX_TITLE_LENGTH)}
      </Text>
    </TouchableOpacity>
  );
};

/**
 * The minimum height of 32 and the hitSlop of 6 above and below make a touch area at least 44
 * high. Lowering one calls for raising the other.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 20,
    borderWidth: 2,
    elevation: 3,
  },
  title: { textAlign: 'center' },
});
