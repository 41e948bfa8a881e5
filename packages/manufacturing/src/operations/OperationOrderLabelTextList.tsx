/*
 * Lists the planned durations of an operation, its work centre and its machine as labelled lines.
 * Each line is first described as a tuple; those whose first entry is true are then drawn in the
 * same order, with the children below them. A caller can turn a line off by its flag, but the flag
 * alone does not bring up a human or machine part of zero, or a place that is not set.
 */
import { formatDuration, type TextKey, useTranslator } from '@yav/core';
import { LabelText } from '@yav/ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OperationOrderRecord } from './OperationOrderRecord';

type OperationOrderLabelTextListProps = {
  operation: OperationOrderRecord;
  showDuration?: boolean;
  showHumanDuration?: boolean;
  showMachineDuration?: boolean;
  showWorkCenter?: boolean;
  showMachine?: boolean;
  children?: ReactNode;
};

/**
 * The title also serves as the React key, so no two rows may share one.
 */
type Row = [isShown: boolean, iconName: string, title: TextKey, value: string | undefined];

/** How long an operation is to take, and where. */
export function OperationOrderLabelTextList({
  operation: { plannedDuration, plannedHumanDuration, plannedMachineDuration, workCenter, machine },
  showDuration = true,
  showHumanDuration = true,
  showMachineDuration = true,
  showWorkCenter = true,
  showMachine = true,
  children,
}: OperationOrderLabelTextListProps) {
  const { t } = useTranslator();
  // The server may send text, so the value is made a number first. '0', null and a missing value
  // all hide the line, the last because `Number(undefined)` is NaN, which is not greater than 0.
  const hasHumanPart = Number(plannedHumanDuration) > 0;
  const hasMachinePart = Number(plannedMachineDuration) > 0;
  // The total duration depends on its flag alone, so its line stays even when there is no value.
  const rows: Row[] = [
    [
      showDuration,
      'stopwatch-fill',
      'Manufacturing_PlannedDuration',
      formatDuration(plannedDuration),
    ],
    [
      showHumanDuration && hasHumanPart,
      'user-clock',
      'Manufacturing_PlannedHumanDuration',
      formatDuration(plannedHumanDuration),
    ],
    [
      showMachineDuration && hasMachinePart,
      'gear-fill',
      'Manufacturing_PlannedMachineDuration',
      formatDuration(plannedMachineDuration),
    ],
    [
      showWorkCenter && workCenter != null,
      'house-gear-fill',
      'Manufacturing_WorkCenter',
      workCenter?.name,
    ],
    [showMachine && machine != null, 'tools', 'Manufacturing_Machine', machine?.name],
  ];
  return (
    <View style={styles.rows}>
      {rows.map(
        ([isShown, iconName, title, value]) =>
          isShown && (
            <LabelText
              key={title}
              iconName={iconName}
              size={18}
              textSize={16}
              title={`${t(title)}:`}
              value={value}
            />
          ),
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { width: '90%', alignSelf: 'center', gap: 6, marginVertical: 8 },
});
