import { Badge, useDigitFormat, useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { StockLineQuantityCheck } from './checkQuantityApi';

/** Nothing while the stock can serve the line. */
export function MissingQuantityBadge({ check }: { check: StockLineQuantityCheck | null }) {
  const { errorColor } = useThemeColor();
  const formatQuantity = useDigitFormat();
  if (!Number(check?.missingQty ?? 0)) return null;
  return (
    <Badge color={errorColor} title={formatQuantity(check?.missingQty)} style={styles.badge} />
  );
}

const styles = StyleSheet.create({
  badge: { width: 'auto', minWidth: 44, paddingHorizontal: 8, margin: 0 },
});
