/*
 * Shows a coloured message band with an icon and an optional close button. The type picks a theme
 * colour and an icon, and the caller can replace either; the colour then yields the border, a
 * translucent fill and a text colour chosen against that fill. Visibility is local state that
 * follows the visible prop only when the prop changes, so the user can close the band while its
 * owner still passes true.
 */
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import type { ThemeColors } from '../theme/ThemeColors';
import { useThemeColor } from '../theme/useThemeColor';
import { blendColors, getReadableColor, hexToRgb } from '../utils/colors';

type LabelType = 'error' | 'danger' | 'info' | 'success';

type LabelProps = {
  message?: string;
  type?: LabelType;
  iconName?: string;
  color?: Color | null;
  visible?: boolean | null;
  showClose?: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

const types: Record<LabelType, { color: keyof ThemeColors; iconName: string }> = {
  error: { color: 'errorColor', iconName: 'exclamation-triangle-fill' },
  danger: { color: 'cautionColor', iconName: 'exclamation-circle-fill' },
  info: { color: 'infoColor', iconName: 'info-circle-fill' },
  success: { color: 'successColor', iconName: 'check-circle-fill' },
};

/**
 * Used both for the fill and for the blend that the text colour is chosen against. The two must
 * agree, or the text would be matched to a colour that isn't on the screen.
 */
const FILL_OPACITY = 0.4;

export function Label({
  message,
  type = 'error',
  iconName,
  color,
  visible = true,
  showClose = false,
  onClose,
  style,
}: LabelProps) {
  const Colors = useThemeColor();
  // An absent visible has already become true through the default, whereas null starts hidden.
  const [isShown, setIsShown] = useState(visible ?? false);
  const [lastVisible, setLastVisible] = useState(visible);
  // Setting state while rendering makes React render again at once, so no frame shows the old
  // state. A change to null is remembered but leaves the band as it is.
  if (visible !== lastVisible) {
    setLastVisible(visible);
    if (visible != null) {
      setIsShown(visible);
    }
  }

  // A type outside the table gives undefined here instead of throwing; the band then takes the
  // default colour and has no icon unless iconName is given.
  const typeColor = types[type] && (Colors[types[type].color] as Color);
  const labelColor = color ?? typeColor ?? Colors.defaultColor;
  const icon = iconName ?? types[type]?.iconName;
  const styles = useMemo(() => getStyles(labelColor), [labelColor]);
  const textColor = useMemo(
    () =>
      getReadableColor(
        labelColor.foreground,
        blendColors(labelColor.background_light, Colors.backgroundColor, FILL_OPACITY),
      ),
    [Colors, labelColor],
  );

  if (!isShown) {
    return null;
  }

  // The band hides itself without waiting for the owner. To show it again, visible has to change,
  // for example to false and back to true.
  const handleClose = () => {
    setIsShown(false);
    onClose?.();
  };

  return (
    <View accessibilityRole="alert" style={[styles.container, style]}>
      {icon != null && <Icon name={icon} size={18} color={textColor} />}
      <Text textColor={textColor} style={styles.message}>
        {message}
      </Text>
      {showClose && <Icon name="x-lg" color={textColor} touchable onPress={handleClose} />}
    </View>
  );
}

const getStyles = ({ background_light }: Color) =>
  StyleSheet.create({
    container: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      padding: 10,
      marginVertical: 10,
      borderRadius: 7,
      borderWidth: 1,
      borderColor: background_light,
      backgroundColor: `rgba(${hexToRgb(background_light)}, ${FILL_OPACITY})`,
    },
    message: { flex: 1, marginHorizontal: 8 },
  });
