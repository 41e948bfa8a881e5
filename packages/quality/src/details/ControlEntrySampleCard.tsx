import { StatusCard, useTypes } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { CardProgress } from '../progress/CardProgress';
import { useControlProgress } from '../progress/useControlProgress';
import { searchControlEntrySampleLineApi } from '../sampleLines/controlEntrySampleLineSlice';

type ControlEntrySampleCardProps = {
  controlEntrySampleId: number;
  samplefullName?: string | null;
  resultSelect?: number | null;
  /** Another one (by identity) asks for the progress again. */
  occasion?: unknown;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const searchLines = (controlEntrySampleId: number) =>
  searchControlEntrySampleLineApi({ controlEntrySampleId });

/** A sample of a control entry, with its result at the edge and how far it is. */
export function ControlEntrySampleCard({
  controlEntrySampleId,
  samplefullName,
  resultSelect,
  occasion,
  onPress,
  style,
}: ControlEntrySampleCardProps) {
  const { ControlEntrySample } = useTypes();
  const { progress } = useControlProgress(searchLines, controlEntrySampleId, occasion);
  return (
    <StatusCard
      status={{ selection: ControlEntrySample?.resultSelect, value: resultSelect }}
      onPress={onPress}
      style={style}
      upperTexts={{ items: [{ displayText: samplefullName, numberOfLines: 2 }] }}
      badges={[{ customComponent: <CardProgress progress={progress} /> }]}
    />
  );
}
