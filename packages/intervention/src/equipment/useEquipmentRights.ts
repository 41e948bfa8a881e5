import { usePermitted } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** What a card offers of the equipment that it shows. */
export function useEquipmentRights() {
  const { canCreate, canDelete, readonly } = usePermitted({ modelName: MODEL.Equipment });
  return { canCopy: canCreate, canEdit: !readonly, canArchive: canDelete };
}
