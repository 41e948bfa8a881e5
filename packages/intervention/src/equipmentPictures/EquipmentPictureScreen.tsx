import { OpenedEquipmentScreen } from '../equipmentDetails/OpenedEquipmentScreen';
import { EquipmentPictures } from './EquipmentPictures';

export const EquipmentPictureScreen = () => (
  <OpenedEquipmentScreen>
    {(equipment) => <EquipmentPictures equipment={equipment} />}
  </OpenedEquipmentScreen>
);
