import { Text } from '@yav/ui';
import type { EquipmentRecord } from '../equipment/EquipmentRecord';

export const PlaceTitle = ({ place: { name, sequence } }: { place: EquipmentRecord }) => (
  <>
    <Text writingType="important">{name}</Text>
    <Text>{sequence}</Text>
  </>
);
