import { type TextKey, useDateFormat, useTranslator } from '@yav/core';
import { ObjectCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { NoteRecord } from './NoteRecord';

type NoteCardProps = Pick<
  NoteRecord,
  'metaFile' | 'description' | 'createdOn' | 'updatedOn' | 'createdBy' | 'updatedBy'
> & { style?: StyleProp<ViewStyle> };

export function NoteCard({
  metaFile,
  description,
  createdOn,
  updatedOn,
  createdBy,
  updatedBy,
  style,
}: NoteCardProps) {
  const { t } = useTranslator();
  const formatDay = useDateFormat();
  const row = (title: TextKey, displayText?: string) => ({
    indicatorText: t(title),
    displayText,
    hideIf: !displayText,
  });
  return (
    <ObjectCard
      touchable={false}
      showArrow={false}
      style={style}
      upperTexts={{
        items: [
          { displayText: metaFile?.fileName ?? description, isTitle: true, numberOfLines: 4 },
          row('Intervention_CreatedOn', formatDay(createdOn)),
          row('Intervention_UpdatedOn', formatDay(updatedOn)),
          row('Intervention_CreatedBy', createdBy?.fullName),
          row('Intervention_UpdatedBy', updatedBy?.fullName),
        ],
      }}
    />
  );
}
