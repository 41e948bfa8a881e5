import { DateDisplay, type TextKey, useTranslator } from '@yav/core';
import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { ProjectRecord } from './ProjectRecord';

function CaptionedDate({ caption, date }: { caption: TextKey; date: string }) {
  const { t } = useTranslator();
  return (
    <View>
      <Text>{t(caption)}</Text>
      <DateDisplay date={date} size={16} />
    </View>
  );
}

/** From when until when a project lasts, as far as it is known. */
export function DatesDisplay({ fromDate, toDate }: Pick<ProjectRecord, 'fromDate' | 'toDate'>) {
  const { text } = useThemeColor();
  return (
    <View style={styles.row}>
      {fromDate && <CaptionedDate caption="Project_StartedOn" date={fromDate} />}
      {fromDate && toDate && <Icon name="arrow-right" size={30} color={text} />}
      {toDate && <CaptionedDate caption="Project_EndedOn" date={toDate} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
