/*
 * Lays out a pressable row with the caller's children stacked in a column and a chevron after
 * them. The column takes all the free width, which keeps the chevron at the right edge however
 * short the texts are. The caller's style comes last, so it wins over the row's own.
 */
import { Icon, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

type ProductCardDetailsProps = {
  children?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ProductCardDetails({ children, onPress, style }: ProductCardDetailsProps) {
  const { secondaryColor } = useThemeColor();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.texts}>{children}</View>
      <Icon name="chevron-right" size={20} color={secondaryColor.background_light} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2 },
});
