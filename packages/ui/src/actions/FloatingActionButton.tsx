/*
 * Draws one action as a button with an optional title beside it, both calling the same onPress.
 * The title box is positioned absolutely, so it adds nothing to the width of the row; its side and
 * width come from the caller through titlePlace. A theme-coloured dot appears on the button when
 * the indicator is set.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CircleButton } from '../buttons/CircleButton';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import type { Translator } from '../utils/texts';
import { Indicator } from './Indicator';
import type { TitlePlace } from './useTitlePlace';

type FloatingActionButtonProps = {
  title?: string | null;
  iconName: string;
  /**
   * Used when there is no title; otherwise the translated title names the button.
   */
  accessibilityLabel?: string;
  color?: Color | null;
  size: number;
  margin?: number;
  titlePlace: TitlePlace;
  disabled?: boolean;
  indicator?: boolean;
  onPress: () => void;
  translator?: Translator;
  useCircleStyle?: boolean;
};

export function FloatingActionButton({
  title,
  iconName,
  accessibilityLabel,
  color,
  size,
  margin = 0,
  titlePlace: { side, width },
  disabled = false,
  indicator = false,
  onPress,
  translator,
  useCircleStyle = false,
}: FloatingActionButtonProps) {
  const colors = useThemeColor();
  // The box is widened by this gap and the touchable padded by it towards the button, which leaves
  // the given width to the title. With a margin of 4 and a width of 100, the box is 108 wide and 8
  // of it is padding.
  const gap = 2 * margin;
  // Without a translator, or when it returns nothing, the title itself is shown. A null title
  // leaves out the whole box.
  const text = title == null ? null : (translator?.(title) ?? title);

  return (
    <View style={styles.row}>
      <CircleButton
        square={!useCircleStyle}
        size={size}
        color={color}
        iconName={iconName}
        accessibilityLabel={text ?? accessibilityLabel}
        disabled={disabled}
        onPress={onPress}
        style={styles.button}
      />
      <Indicator show={indicator} color={colors.errorColor} />
      {text != null && (
        <View
          style={[
            styles.titleBox,
            { width: width + gap, alignItems: side === 'left' ? 'flex-end' : 'flex-start' },
            { [side === 'left' ? 'right' : 'left']: size },
          ]}
        >
          {/* For the finger alone: screen readers and keyboards have the button, which says the same. */}
          <TouchableOpacity
            accessible={false}
            focusable={false}
            activeOpacity={0.7}
            disabled={disabled}
            onPress={onPress}
            style={[styles.titleTouch, { [side === 'left' ? 'paddingRight' : 'paddingLeft']: gap }]}
          >
            <View
              style={[
                styles.title,
                {
                  backgroundColor: colors.backgroundColor,
                  ...castShadow(colors.secondaryColor.background, 0.6, 4),
                },
              ]}
            >
              <Text fontSize={16} numberOfLines={2} style={styles.titleText}>
                {text}
              </Text>
            </View>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * With box-none the box itself takes no touches: beside a short title they pass through to what
 * lies beneath, while the title still reacts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', marginVertical: 2 },
  button: { marginVertical: 0 },
  titleBox: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    pointerEvents: 'box-none',
  },
  titleTouch: { flex: 1, justifyContent: 'center' },
  title: {
    borderRadius: 7,
    paddingHorizontal: 10,
    paddingVertical: 4,
    elevation: 3,
  },
  titleText: { textAlign: 'center' },
});
