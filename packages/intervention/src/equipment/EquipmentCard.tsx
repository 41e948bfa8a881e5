import { StatusCard, useTypes } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';

export type EquipmentCardProps = {
  sequence?: string;
  name?: string | null;
  code?: string | null;
  /** Its name. */
  equipmentFamily?: string | null;
  inService?: boolean | null;
  style?: StyleProp<ViewStyle>;
};

/** A piece of equipment in a list; the edge tells whether it is in service. */
export function EquipmentCard({
  sequence,
  name,
  code,
  equipmentFamily,
  inService,
  style,
}: EquipmentCardProps) {
  const { Equipment } = useTypes();
  return (
    <StatusCard
      status={{ selection: Equipment?.serviceSelect, value: inService === true }}
      touchable={false}
      showArrow={false}
      style={style}
      upperTexts={{
        items: [
          { displayText: sequence, isTitle: true, numberOfLines: 1 },
          { displayText: code, hideIfNull: true },
          { displayText: name, hideIfNull: true },
          { displayText: equipmentFamily, iconName: 'palette2', hideIfNull: true },
        ],
      }}
    />
  );
}
