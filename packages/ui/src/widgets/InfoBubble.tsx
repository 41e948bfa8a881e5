/*
 * Draws an icon, in a coloured circle or bare, that opens and closes a text when pressed. Whether
 * the text is open is kept here and handed to `CardIndicator` along with a function to close it.
 * With a blank text the icon is drawn alone, without a button or card.
 */
import { useCallback, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../elements/Icon';
import { CardIndicator } from '../feedback/CardIndicator';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';
import { checkNullString } from '../utils/texts';

type InfoBubbleProps = {
  iconName?: string;
  badgeColor?: Color | null;
  indication?: string;
  size?: number;
  position?: 'left' | 'right';
  coloredBubble?: boolean;
  usePopup?: boolean;
  style?: StyleProp<ViewStyle>;
  textIndicationStyle?: StyleProp<ViewStyle>;
};

/** A share of the window suits phones; on a tablet it would be a plate. */
const MAX_DEFAULT_SIZE = 34;

export function InfoBubble({
  iconName = '',
  badgeColor: givenColor,
  indication,
  size,
  position = 'right',
  coloredBubble = true,
  usePopup = false,
  style,
  textIndicationStyle,
}: InfoBubbleProps) {
  const { primaryColor } = useThemeColor();
  const badgeColor = givenColor ?? primaryColor;
  const window = useWindowDimensions();
  // 7% of the width: a window of 400 gives 28, and from about 486 on the cap of 34 holds. A given
  // `size` isn't capped.
  const diameter = size ?? Math.min(window.width * 0.07, MAX_DEFAULT_SIZE);
  // This state and the callback below stand before the early return, because hooks must run in the
  // same order even when the text comes or goes.
  const [isVisible, setIsVisible] = useState(false);
  const close = useCallback(() => setIsVisible(false), []);

  // In a circle the icon takes half the diameter, bare it takes 80%: 17 or 27.2 for a diameter of
  // 34. The bare icon uses the background colour, as the foreground one is meant to stand on the
  // circle.
  const bubble = coloredBubble ? (
    <View
      style={[
        styles.bubble,
        {
          width: diameter,
          height: diameter,
          borderRadius: diameter,
          backgroundColor: badgeColor.background_light,
          borderColor: badgeColor.background,
        },
      ]}
    >
      <Icon name={iconName} size={diameter / 2} color={badgeColor.foreground} />
    </View>
  ) : (
    <Icon name={iconName} size={diameter * 0.8} color={badgeColor.background} />
  );
  // Without a text there is nothing to open: a press belongs to what lies below.
  if (checkNullString(indication)) return <View style={style}>{bubble}</View>;

  // The card and the button share `isVisible`: a press on the icon flips it, while the card can
  // just close it through `handleClose`. The text also serves as the button's label for screen
  // readers.
  return (
    <CardIndicator
      indication={indication}
      isVisible={isVisible}
      handleClose={close}
      position={position}
      usePopup={usePopup}
      style={style}
      textIndicationStyle={textIndicationStyle}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={indication}
        hitSlop={getTouchSlop(diameter)}
        onPress={() => setIsVisible((visible) => !visible)}
      >
        {bubble}
      </TouchableOpacity>
    </CardIndicator>
  );
}

const styles = StyleSheet.create({
  bubble: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
});
