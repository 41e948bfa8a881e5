/*
 * Sends the equipment requests that are not list searches: two counts, a save, an archiving, a
 * copy and a deletion. Both counts build their criteria in equipmentCriteria and pass through one
 * helper, which asks the server nothing when those criteria are null. A copy takes two requests,
 * because what the server returns for it still has to go through the same save as any other
 * record.
 */
import {
  createStandardSearch,
  getActionApi,
  nothingToAsk,
  removeRecord,
  type ServerReply,
  writeRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { EquipmentRecord } from './EquipmentRecord';
import {
  createEquipmentsCriteria,
  createInterventionEquipmentCriteria,
  type LinkedSearch,
} from './equipmentCriteria';

export const equipments = { model: MODEL.Equipment, fieldKey: 'intervention_equipment' };

/**
 * A page of zero elements brings no records, only the total that the slice's count actions read
 * with returnTotal. Null criteria, as for a client without a partnerId, must not reach the search.
 */
const countEquipment = (criteria: ReturnType<typeof createInterventionEquipmentCriteria>) =>
  criteria === null
    ? nothingToAsk()
    : createStandardSearch({
        ...equipments,
        criteria,
        numberElementsByPage: 0,
        provider: 'model',
      });

export const countClientEquipment = ({ partnerId }: { partnerId?: number | null }) =>
  countEquipment(createEquipmentsCriteria({ partnerId }));

export const countInterventionEquipment = ({ idsInterventionEquipement }: LinkedSearch) =>
  countEquipment(createInterventionEquipmentCriteria({ idsInterventionEquipement }));

type Writable = Partial<EquipmentRecord>;

export const saveEquipment = ({ equipment }: { equipment: Writable }) =>
  writeRecord({
    model: MODEL.Equipment,
    data: equipment,
    description: 'save equipment',
    method: 'post',
  });

type ArchivedEquipment = { equipmentId: number; equipmentVersion?: number };

/**
 * Sends the id, the version and the flag alone, so the other fields of the record are not part of
 * the write.
 */
export const archiveEquipment = ({ equipmentId, equipmentVersion }: ArchivedEquipment) =>
  writeRecord({
    model: MODEL.Equipment,
    data: { id: equipmentId, version: equipmentVersion, archived: true },
    description: 'archive equipment',
  });

/** The server makes the copy and forgets it: it is there only once it is saved. */
export async function copyEquipment({
  equipmentId,
}: {
  equipmentId: number;
}): Promise<ServerReply<EquipmentRecord> | null | undefined> {
  const reply = await getActionApi()
    .send({
      url: `/ws/rest/${MODEL.Equipment}/${equipmentId}/copy`,
      method: 'get',
      description: 'copy equipment',
      matchers: { modelName: MODEL.Equipment, id: equipmentId },
    })
    ?.catch(() => null);
  // A failed request has become null above and an empty reply has no first element; both leave the
  // copy undefined, and then nothing is saved.
  const copy = reply?.data?.data?.[0];
  return copy ? saveEquipment({ equipment: copy }) : nothingToAsk();
}

export const deleteEquipment = ({ equipmentId }: { equipmentId: number }) =>
  removeRecord({ model: MODEL.Equipment, id: equipmentId, description: 'delete equipment' });
