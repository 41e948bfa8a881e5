import { StatusCard, useTypes } from '@yav/core';
import { StyleSheet } from 'react-native';
import { PrivateBubble } from './PrivateBubble';
import type { QuestionRecord } from './QuestionRecord';

type QuestionCardProps = Pick<QuestionRecord, 'interventionRange' | 'title' | 'isPrivate'> & {
  /** As `Question.getStatus` tells it. */
  status: number;
  onPress?: () => void;
};

export function QuestionCard({
  status,
  interventionRange,
  title,
  isPrivate = false,
  onPress,
}: QuestionCardProps) {
  const selection = useTypes().InterventionQuestion?.statusSelect;
  if (status === selection?.Hidden) return null;
  return (
    <StatusCard
      status={{ selection, value: status }}
      badges={isPrivate ? [{ customComponent: <PrivateBubble /> }] : undefined}
      upperTexts={{
        items: [
          {
            displayText: interventionRange?.rangeVal?.title,
            style: styles.range,
            hideIfNull: true,
          },
          { displayText: interventionRange?.equipment?.name, hideIfNull: true },
          { displayText: title, isTitle: true, hideIfNull: true },
        ],
      }}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ range: { fontStyle: 'italic' } });
