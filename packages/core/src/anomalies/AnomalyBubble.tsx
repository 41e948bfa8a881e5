import { InfoBubble, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { Anomaly } from './Anomaly';
import { type CheckedObject, getAllChecks, useAnomalies } from './useAnomalies';

type AnomalyBubbleProps = CheckedObject & {
  isIndicationDisabled?: boolean;
  indicatorPosition?: 'left' | 'right';
  size?: number;
  style?: StyleProp<ViewStyle>;
  textIndicationStyle?: StyleProp<ViewStyle>;
};

/** Warns of the gravest anomaly of a record and of those below it. */
export function AnomalyBubble({
  objectName,
  objectId,
  occasion,
  isIndicationDisabled = false,
  indicatorPosition,
  ...bubble
}: AnomalyBubbleProps) {
  const colors = useThemeColor();
  const [gravest] = useAnomalies({ objectName, objectId, occasion }, getAllChecks);
  if (!gravest) return null;

  return (
    <InfoBubble
      {...bubble}
      iconName="exclamation-triangle-fill"
      badgeColor={Anomaly.getTypeColor(gravest.checkType, colors)}
      coloredBubble={false}
      indication={isIndicationDisabled ? undefined : gravest.message}
      position={indicatorPosition}
    />
  );
}
