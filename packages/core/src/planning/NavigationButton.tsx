import { CircleButton } from '@yav/ui';
import { StyleSheet } from 'react-native';

type NavigationButtonProps = {
  visible?: boolean;
  icon: string;
  label: string;
  onPress: () => void;
};

export const NavigationButton = ({
  visible = true,
  icon,
  label,
  onPress,
}: NavigationButtonProps) =>
  visible ? (
    <CircleButton
      iconName={icon}
      accessibilityLabel={label}
      onPress={onPress}
      size={44}
      square={false}
      style={styles.button}
    />
  ) : null;

const styles = StyleSheet.create({ button: { marginLeft: 8 } });
