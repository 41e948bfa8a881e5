import type { ComponentProps } from 'react';
import { EquipmentActionCard } from './EquipmentActionCard';
import type { EquipmentRecord } from './EquipmentRecord';
import { useEquipmentRights } from './useEquipmentRights';

type EquipmentRowProps = { equipment: EquipmentRecord } & Pick<
  ComponentProps<typeof EquipmentActionCard>,
  'isUnlinkAction' | 'handleArchive' | 'handleUnlink' | 'handleDuplicate'
>;

/** A record of a list, with what the user may do to it. */
export const EquipmentRow = ({ equipment, ...handlers }: EquipmentRowProps) => (
  <EquipmentActionCard
    {...useEquipmentRights()}
    {...handlers}
    idEquipment={equipment.id}
    equipmentVersion={equipment.version}
    partner={equipment.partner}
    sequence={equipment.sequence}
    name={equipment.name}
    code={equipment.code}
    equipmentFamily={equipment.equipmentFamily?.name}
    inService={equipment.inService}
  />
);
