import { Card, HorizontalRule, Text } from '@yav/ui';
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type PriceDetailsLine = {
  title: string;
  /** Formatted. */
  value: string;
  unit?: string | null;
  /** Of the texts. */
  size?: number;
  /** A rule above: for totals. */
  showLine?: boolean;
  hideIf?: boolean;
};

type PriceDetailsProps = { lineList?: PriceDetailsLine[]; style?: StyleProp<ViewStyle> };

/** Amounts below each other, as on a bill. */
export function PriceDetails({ lineList = [], style }: PriceDetailsProps) {
  const lines = lineList.filter(({ hideIf }) => !hideIf);
  if (lines.length === 0) return null;
  return (
    <Card style={[styles.card, style]}>
      {lines.map(({ title, value, unit, size = 16, showLine }) => (
        <Fragment key={title}>
          {showLine && <HorizontalRule style={styles.rule} />}
          <View style={styles.line}>
            <Text fontSize={size} style={styles.title}>
              {title}
            </Text>
            <Text fontSize={size}>{unit ? `${value} ${unit}` : value}</Text>
          </View>
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginVertical: 4, paddingRight: 24, paddingVertical: 12 },
  rule: { marginVertical: 6 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
});
