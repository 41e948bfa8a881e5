import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { useThemeColor } from '../theme/useThemeColor';

type ItemCardProps = { title: string; isSelected?: boolean; onSelect?: () => void };

export function ItemCard({ title, isSelected = false, onSelect }: ItemCardProps) {
  const Colors = useThemeColor();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onSelect?.()}
      style={[styles.row, { borderBottomColor: Colors.secondaryColor.background }]}
    >
      <Text writingType="important" fontSize={16} style={isSelected ? styles.short : styles.full}>
        {title}
      </Text>
      {isSelected && <Icon name="check-lg" color={Colors.primaryColor.background} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: 44,
    borderBottomWidth: 1,
  },
  short: { width: '90%' },
  full: { width: '100%' },
});
