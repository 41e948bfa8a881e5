import { Text, useThemeColor } from '@yav/ui';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { FormConfig } from './FormConfig';
import { getFieldName } from './fieldTexts';

type AwaitedFieldsProps = { keys: readonly string[]; config: FormConfig };

/** Says what a save waits for, above the buttons that rest meanwhile. */
export function AwaitedFields({ keys, config }: AwaitedFieldsProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  const names = keys.map((key) => getFieldName(key, config.fields[key], t));
  return (
    <View accessibilityLiveRegion="polite" style={styles.row}>
      <ActivityIndicator color={primaryColor.background} />
      <Text>{t('Base_WaitingForFields', { fields: names.join(', ') })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
