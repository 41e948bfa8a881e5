import { DateDisplay, StatusCard, useTranslator, useTypes } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { CardProgress } from '../progress/CardProgress';
import { useEntryProgress } from '../progress/useEntryProgress';
import type { ControlEntryRecord } from './ControlEntryRecord';

type ControlEntryCardProps = Pick<
  ControlEntryRecord,
  'name' | 'entryDateTime' | 'sampleCount' | 'statusSelect'
> & {
  controlEntryId: number;
  /** Another one (by identity) asks for the progress again. */
  occasion?: unknown;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A control entry in a list, with its status at the edge and how far it is. */
export function ControlEntryCard({
  controlEntryId,
  name,
  entryDateTime,
  sampleCount,
  statusSelect,
  occasion,
  onPress,
  style,
}: ControlEntryCardProps) {
  const { t } = useTranslator();
  const { ControlEntry } = useTypes();
  const progress = useEntryProgress(controlEntryId, occasion);

  return (
    <StatusCard
      status={{ selection: ControlEntry?.statusSelect, value: statusSelect }}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: `${t('Quality_SampleCount')} : ${sampleCount ?? 0}`, numberOfLines: 2 },
        ],
      }}
      badges={[
        { customComponent: <DateDisplay date={entryDateTime} size={16} /> },
        { customComponent: <CardProgress progress={progress} /> },
      ]}
    />
  );
}
