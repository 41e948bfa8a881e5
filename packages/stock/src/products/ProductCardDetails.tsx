import { Icon, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

type ProductCardDetailsProps = {
  children?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Texts about a product that lead to more about it. */
export function ProductCardDetails({ children, onPress, style }: ProductCardDetailsProps) {
  const { secondaryColor_dark } = useThemeColor();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.texts}>{children}</View>
      <Icon name="chevron-right" size={20} color={secondaryColor_dark.background} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2 },
});
