import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';

type ChevronButtonProps = {
  iconName: 'chevron-up' | 'chevron-down';
  isActive: boolean;
  onPress: () => void;
};

export const ChevronButton = ({ iconName, isActive, onPress }: ChevronButtonProps) => {
  const colors = useThemeColor();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={iconName === 'chevron-up' ? '+' : '-'}
      accessibilityState={{ disabled: !isActive }}
      disabled={!isActive}
      onPress={onPress}
      style={styles.button}
    >
      <Icon
        name={iconName}
        color={(isActive ? colors.secondaryColor_dark : colors.secondaryColor).background}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
