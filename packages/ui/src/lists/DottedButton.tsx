/*
 * Draws a button with a dotted border, an icon and a title, either as a full-width line or as a
 * tile. A single shade, from `color` or else the theme's secondary colour, goes to border, icon
 * and title alike.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

type DottedButtonProps = {
  iconName: string;
  title: string;
  color?: Color | null;
  /**
   * When false, the icon stands above the title in a tile 49% wide, so that two fit side by side.
   */
  horizontal?: boolean;
  onPress?: () => void;
};

export function DottedButton({
  iconName,
  title,
  color,
  horizontal = true,
  onPress,
}: DottedButtonProps) {
  const Colors = useThemeColor();
  const shade = (color ?? Colors.secondaryColor).background;
  // The order of the styles counts: those of this button follow the common ones and win where both
  // set a value. A press without `onPress` dims the button and does nothing else.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        getCommonStyles(Colors).button,
        styles.button,
        horizontal ? styles.horizontal : styles.tile,
        { borderColor: shade, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Icon name={iconName} size={28} color={shade} style={horizontal && styles.leftIcon} />
      <Text
        textColor={shade}
        fontSize={18}
        style={horizontal ? styles.horizontalTitle : styles.tileTitle}
      >
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The height is free above 44, so a title that wraps makes the button taller.
 */
const styles = StyleSheet.create({
  button: {
    height: 'auto',
    minHeight: 44,
    marginTop: 5,
    marginBottom: 0,
    borderStyle: 'dotted',
    alignSelf: 'stretch',
  },
  horizontal: { width: '100%', flexDirection: 'row' },
  tile: { width: '49%', flexDirection: 'column', paddingVertical: 5 },
  leftIcon: { marginHorizontal: 5 },
  horizontalTitle: { flex: 1, marginLeft: 15 },
  tileTitle: { marginTop: 5, textAlign: 'center' },
});
