import { Card, Icon, useThemeColor } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

type FoldingCardProps = {
  header: ReactNode;
  children?: ReactNode;
  /** There is more than a folded card shows. */
  isLong: boolean;
  isFolded: boolean;
  onToggle: () => void;
  style?: ViewStyle;
};

/** The card of one message: a long one unfolds when it is pressed. */
export function FoldingCard({
  header,
  children,
  isLong,
  isFolded,
  onToggle,
  style,
}: FoldingCardProps) {
  const { primaryColor } = useThemeColor();

  return (
    <TouchableOpacity
      activeOpacity={isLong ? 0.9 : 1}
      onPress={isLong ? onToggle : undefined}
      // The marks and the chevron inside must stay reachable one by one.
      accessible={false}
      style={[styles.container, style]}
    >
      <Card style={styles.card}>
        <View style={styles.header}>{header}</View>
        {children}
        {isLong && (
          <Icon
            name={isFolded ? 'chevron-down' : 'chevron-up'}
            color={primaryColor.background}
            touchable
            onPress={onToggle}
            style={styles.chevron}
          />
        )}
      </Card>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  card: { paddingVertical: 8, paddingLeft: 12, paddingRight: 12 },
  header: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  chevron: { marginTop: 4 },
});
