import { Label, useThemeColor } from '@yav/ui';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Anomaly } from './Anomaly';
import { type CheckedObject, getOwnChecks, useAnomalies } from './useAnomalies';

export function AnomalyList({
  objectName,
  objectId,
  occasion,
  style,
}: CheckedObject & { style?: StyleProp<ViewStyle> }) {
  const colors = useThemeColor();
  const anomalies = useAnomalies({ objectName, objectId, occasion }, getOwnChecks);
  if (anomalies.length === 0) return null;

  return (
    <View style={style}>
      {anomalies.map(({ checkType, message }, index) => (
        <Label
          key={`${index}-${message}`}
          message={message}
          iconName="exclamation-triangle-fill"
          color={Anomaly.getTypeColor(checkType, colors)}
          showClose
        />
      ))}
    </View>
  );
}
