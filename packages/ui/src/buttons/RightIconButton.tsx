/*
 * A pressable card with a centred title and, after it, whatever element the caller passes as icon.
 * The title takes the width the icon leaves free, and the caller's style can replace the card's
 * default size.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Card } from '../elements/Card';
import { Text } from '../elements/Text';

type RightIconButtonProps = {
  title?: string;
  /**
   * Drawn as given, so its size and colour are the caller's concern.
   */
  icon?: ReactNode;
  numberOfLines?: number;
  /** Too long a title is drawn smaller. */
  adjustsFontSizeToFit?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied before the button's own title style, so it cannot change flex or textAlign; font
   * settings do get through.
   */
  styleText?: StyleProp<TextStyle>;
  /** For a button that may be without a title. */
  accessibilityLabel?: string;
};

export const RightIconButton = ({
  title = '',
  icon,
  numberOfLines = 2,
  adjustsFontSizeToFit,
  onPress,
  style,
  styleText,
  accessibilityLabel,
}: RightIconButtonProps) => {
  // The card is 35 % of the window wide, which is 140 in a window of 400, unless style sets
  // another width.
  const window = useWindowDimensions();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      activeOpacity={0.9}
      onPress={onPress}
    >
      <Card style={[styles.card, { width: window.width * 0.35 }, style]}>
        <Text
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          style={[styleText, styles.title]}
        >
          {title}
        </Text>
        {icon}
      </Card>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 7,
    paddingVertical: 0,
    paddingLeft: 8,
    paddingRight: 8,
  },
  title: { flex: 1, textAlign: 'center' },
});
