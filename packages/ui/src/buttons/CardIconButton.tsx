/*
 * A card with nothing but an icon in it, which can be pressed or held. The touchable area and the
 * card both grow, so in a row the button takes its share of the free space and the whole card
 * reacts to touch.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useLabels } from '../config/labels';
import { Card } from '../elements/Card';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type CardIconButtonProps = {
  iconName: string;
  /**
   * Ignored while the button is disabled: the secondary colour then takes its place.
   */
  iconColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  /**
   * Without it, the label is looked up from the icon's name, since there is no text to read out.
   */
  accessibilityLabel?: string;
  /**
   * Goes to the card inside, not to the touchable area around it.
   */
  style?: StyleProp<ViewStyle>;
};

export const CardIconButton = ({
  iconName,
  iconColor,
  disabled = false,
  onPress,
  onLongPress,
  accessibilityLabel,
  style,
}: CardIconButtonProps) => {
  const colors = useThemeColor();
  const { getIconLabel } = useLabels();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? getIconLabel(iconName)}
      accessibilityState={{ disabled }}
      activeOpacity={0.9}
      disabled={disabled}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.area}
    >
      <Card style={[styles.card, style]}>
        <Icon
          name={iconName}
          size={20}
          color={disabled ? colors.secondaryColor.background : iconColor}
        />
      </Card>
    </TouchableOpacity>
  );
};

/**
 * The paddings are set to zero side by side with the centring, so that the icon stands in the
 * middle of the card and the minimum height of 44 alone sets how low it can get.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 0,
    paddingRight: 0,
    paddingVertical: 0,
  },
});
