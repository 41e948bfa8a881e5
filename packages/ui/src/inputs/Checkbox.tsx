import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';
import { checkNullString } from '../utils/texts';

type CheckboxProps = {
  title?: string;
  /** Any value; a found record counts as checked. */
  isDefaultChecked?: unknown;
  isDefaultPartialChecked?: boolean;
  onChange: (isChecked: boolean) => void;
  disabled?: boolean;
  iconColor?: string;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  styleTxt?: StyleProp<TextStyle>;
};

const getIconName = (isChecked: boolean, isPartial: boolean) => {
  if (isChecked) return 'check-square-fill';
  return isPartial ? 'dash-square-fill' : 'square';
};

/** Only the box takes presses: its title may fill the line, and lists are scrolled over it. */
export const Checkbox = ({
  title,
  isDefaultChecked = false,
  isDefaultPartialChecked = false,
  onChange,
  disabled = false,
  iconColor,
  iconSize = 30,
  style,
  styleTxt,
}: CheckboxProps) => {
  const colors = useThemeColor();
  const defaultChecked = Boolean(isDefaultChecked);
  const [isChecked, setIsChecked] = useState(defaultChecked);
  const [isPartial, setIsPartial] = useState(isDefaultPartialChecked);

  useEffect(() => setIsChecked(defaultChecked), [defaultChecked]);
  useEffect(() => setIsPartial(isDefaultPartialChecked), [isDefaultPartialChecked]);

  const handlePress = () => {
    onChange(!isChecked);
    setIsChecked(!isChecked);
  };

  return (
    <View style={[styles.row, style]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={title}
        accessibilityState={{ checked: !isChecked && isPartial ? 'mixed' : isChecked, disabled }}
        disabled={disabled}
        hitSlop={getTouchSlop(iconSize)}
        onPress={handlePress}
      >
        <Icon
          name={getIconName(isChecked, isPartial)}
          size={iconSize}
          color={
            disabled
              ? colors.secondaryColor.background
              : (iconColor ?? colors.primaryColor.background)
          }
        />
      </TouchableOpacity>
      {checkNullString(title) ? null : (
        <Text fontSize={16} style={[styles.title, styleTxt]}>
          {title}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginLeft: 8, fontWeight: '600' },
});
