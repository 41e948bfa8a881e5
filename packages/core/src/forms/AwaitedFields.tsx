import { Text, useThemeColor } from '@yav/ui';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { FormConfig } from './FormConfig';
import { getFieldName } from './fieldTexts';

type AwaitedFieldsProps = {
  keys: readonly string[];
  config: FormConfig;
  style?: StyleProp<ViewStyle>;
};

/** Says what a save waits for, beside the buttons that rest meanwhile. */
export function AwaitedFields({ keys, config, style }: AwaitedFieldsProps) {
  const { t } = useTranslator();
  const { primaryColor } = useThemeColor();
  if (keys.length === 0) return null;
  const names = keys.map((key) => getFieldName(key, config.fields[key], t));
  return (
    <View accessibilityLiveRegion="polite" style={[styles.row, style]}>
      <ActivityIndicator color={primaryColor.background} />
      <Text numberOfLines={3} style={styles.text}>
        {t('Base_WaitingForFields', { fields: names.join(', ') })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
