import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';
import { getTouchSlop } from '../utils/commonStyles';

type IncrementButtonProps = {
  iconName: 'dash-lg' | 'plus-lg';
  size: number;
  disabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const IncrementButton = ({
  iconName,
  size,
  disabled,
  onPress,
  style,
}: IncrementButtonProps) => {
  const colors = useThemeColor();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={iconName === 'plus-lg' ? '+' : '-'}
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={getTouchSlop(size)}
      onPress={onPress}
      style={[
        styles.button,
        {
          width: size,
          height: size,
          backgroundColor: colors.backgroundColor,
          borderColor: colors.secondaryColor.background,
          ...castShadow(colors.secondaryColor.background, 0.3, 3),
        },
        style,
      ]}
    >
      <Icon
        name={iconName}
        size={24}
        color={(disabled ? colors.secondaryColor : colors.primaryColor).background}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 0.5,
    elevation: 3,
  },
});
