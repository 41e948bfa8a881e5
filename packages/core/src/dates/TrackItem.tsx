import { Icon, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { isDate } from '../values/calendar';
import { formatDateItem } from './formatDateItem';

/** A change of a record's field, as a notification tells it. */
export type TrackChange = {
  title?: string;
  oldValue?: string | null;
  oldDisplayValue?: string | null;
  value?: string | null;
  displayValue?: string | null;
};

export function TrackItem({ title, oldValue, oldDisplayValue, value, displayValue }: TrackChange) {
  const I18n = useTranslator();
  const format = (text?: string | null) => (isDate(text) ? formatDateItem(text, I18n) : text);
  const before = format(oldDisplayValue || oldValue);

  return (
    <View style={styles.line}>
      <Text fontSize={13} style={styles.title}>{`${title}: `}</Text>
      {Boolean(before) && (
        <>
          <Text fontSize={13}>{before}</Text>
          <Icon name="arrow-right" size={10} style={styles.arrow} />
        </>
      )}
      <Text fontSize={13}>{format(displayValue || value)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { fontWeight: 'bold' },
  arrow: { marginHorizontal: 4 },
});
