import { Icon } from '@yav/ui';
import { StyleSheet, TouchableOpacity } from 'react-native';

type HeaderButtonProps = {
  iconName: string;
  label: string;
  tintColor: string;
  onPress: () => void;
};

/** The button at the left of a screen's header: as high as the header, for a thumb in a hurry. */
export function HeaderButton({ iconName, label, tintColor, onPress }: HeaderButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={iconName} size={26} color={tintColor} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 14, paddingRight: 28 },
});
