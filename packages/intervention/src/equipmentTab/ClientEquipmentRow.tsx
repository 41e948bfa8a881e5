import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';
import { EquipmentRow } from '../equipment/EquipmentRow';

export const ClientEquipmentRow = memo(
  ({ record: equipment }: RecordCardProps<EquipmentRecord>) => (
    <EquipmentRow equipment={equipment} />
  ),
);
