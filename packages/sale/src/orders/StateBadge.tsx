import { useTranslator } from '@yav/core';
import { Badge, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** How far something has been done: delivered, invoiced. */
export type StateBadgeType = 'done' | 'partially' | 'not';

type StateBadgeProps = { title: string; type?: StateBadgeType; style?: StyleProp<ViewStyle> };

export function StateBadge({ title, type = 'not', style }: StateBadgeProps) {
  const { t } = useTranslator();
  const { successColor, cautionColor, errorColor } = useThemeColor();
  const state = title.toLowerCase();
  const looks = {
    done: { title, color: successColor },
    partially: { title: t('Sale_PartiallyState', { state }), color: cautionColor },
    not: { title: t('Sale_NotState', { state }), color: errorColor },
  };
  return <Badge {...looks[type]} style={[styles.badge, style]} />;
}

const styles = StyleSheet.create({ badge: { minWidth: 0, margin: 0 } });
