import { Icon, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { DateMode } from './DateInputUtils';
import { DatePicker } from './DatePicker';

type DateInputSelectionProps = {
  date: Date;
  mode: DateMode;
  nullable: boolean;
  pickerWidth?: number;
  onMove: (date: Date) => void;
  onConfirm: () => void;
  onClear: () => void;
};

export function DateInputSelection({
  date,
  mode,
  nullable,
  pickerWidth,
  onMove,
  onConfirm,
  onClear,
}: DateInputSelectionProps) {
  const { primaryColor } = useThemeColor();
  const { t } = useTranslator();
  const action = (name: string, label: string, onPress: () => void) => (
    <Icon
      name={name}
      size={30}
      color={primaryColor.background}
      touchable
      onPress={onPress}
      accessibilityLabel={label}
      style={styles.action}
    />
  );

  return (
    <View>
      <DatePicker defaultDate={date} mode={mode} onDateChange={onMove} pickerWidth={pickerWidth} />
      <View style={styles.actions}>
        {action('check-circle-fill', t('Base_Confirm'), onConfirm)}
        {nullable && action('x-circle-fill', t('Base_Clear'), onClear)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'flex-end' },
  action: { width: 48, height: 48 },
});
