/*
 * Shows a chosen value on one line with a cross to clear it. The card holds no value itself:
 * pressing the cross only calls onClearPress, and the caller then has to pass a new valueTxt.
 */
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

// The icon grows with the window, but has to stay inside the 40-high card on a tablet.
const MAX_ICON_SIZE = 24;

type ClearableCardProps = {
  valueTxt?: string;
  /**
   * False removes the cross altogether, rather than drawing it disabled.
   */
  clearable?: boolean;
  onClearPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const ClearableCard = ({
  valueTxt,
  clearable = true,
  onClearPress,
  style,
}: ClearableCardProps) => {
  const colors = useThemeColor();
  const commonStyles = getCommonStyles(colors);
  // The icon takes 5 % of the window's width: 20 at 400, and the limit of 24 from 480 on.
  const window = useWindowDimensions();

  return (
    <View
      style={[
        commonStyles.filter,
        commonStyles.filterSize,
        commonStyles.filterAlign,
        styles.container,
        style,
      ]}
    >
      <Text numberOfLines={1} style={styles.value}>
        {valueTxt}
      </Text>
      {clearable ? (
        <Icon
          name="x-lg"
          size={Math.min(window.width * 0.05, MAX_ICON_SIZE)}
          touchable
          onPress={onClearPress}
        />
      ) : null}
    </View>
  );
};

/**
 * The value asks for 95 % of the width but may shrink, so a long text is cut off before it pushes
 * the cross out.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginVertical: 4, paddingHorizontal: 8 },
  value: { width: '95%', flexShrink: 1 },
});
