/*
 * Draws the button that leads from an order to its lines, with their number in a bubble when there
 * is one to show. Pressing it passes on just the order's id; the count comes from the parent and
 * may still be unknown on the first render.
 */
import { useNavigation, useTranslator } from '@yav/core';
import { Icon, NumberBubble, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity } from 'react-native';

type SaleOrderSeeLinesButtonProps = {
  saleOrderId: number;
  /** Unknown until the lines are read. */
  numberLines?: number | null;
};

/**
 * With 12 lines the bubble shows 12, while null, undefined and 0 give none. The comparison yields
 * a boolean: a bare 0 left by a shorter test on numberLines would be rendered outside a Text
 * element, which React Native rejects.
 */
export function SaleOrderSeeLinesButton({
  saleOrderId,
  numberLines,
}: SaleOrderSeeLinesButtonProps) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { backgroundColor, primaryColor, progressColor, secondaryColor } = useThemeColor();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => navigate('SaleOrderLineListScreen', { saleOrderId })}
      style={[styles.button, { backgroundColor, borderColor: secondaryColor.background }]}
    >
      <Text style={styles.title}>{t('Sale_SeeLines')}</Text>
      {numberLines != null && numberLines > 0 && (
        <NumberBubble number={numberLines} color={progressColor} isNeutralBackground={false} />
      )}
      <Icon name="chevron-right" color={primaryColor.background} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    marginHorizontal: 12,
    marginVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 14,
  },
  title: { flex: 1, fontWeight: 'bold' },
});
