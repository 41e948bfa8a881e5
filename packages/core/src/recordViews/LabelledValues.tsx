import { LabelText, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';

type LabelledValue = [title: TextKey, value: string | null | undefined, iconName?: string];

type LabelledValuesProps = {
  /** In their order; those without a value are left out. */
  rows: LabelledValue[];
  /** Titles of rows that stand there without a value, too. */
  keeps?: readonly TextKey[];
  /** One follows each title. */
  hasColons?: boolean;
  /** Stands there when no row has a value. */
  empty?: TextKey;
};

export function LabelledValues({
  rows,
  keeps = [],
  hasColons = false,
  empty,
}: LabelledValuesProps) {
  const { t } = useTranslator();
  const shownRows = rows.filter(
    ([title, value]) => keeps.includes(title) || !checkNullString(value),
  );
  if (shownRows.length === 0) return empty ? <Text>{t(empty)}</Text> : null;

  return (
    <View style={styles.rows}>
      {shownRows.map(([title, value, iconName]) => (
        <LabelText
          key={title}
          iconName={iconName}
          title={hasColons ? `${t(title)} :` : t(title)}
          value={value}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 4 } });
