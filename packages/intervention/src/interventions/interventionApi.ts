/*
 * Sends the changes of an intervention to the server: its status, and the equipment linked to it.
 * Every request is a PUT that carries the version of the intervention the caller last read.
 */
import { getActionApi, getNowDateZonesISOString } from '@yav/core';
import { MODEL } from '../models/MODEL';

export type StatusChange = {
  interventionId: number;
  version?: number;
  /** A value of the selection `Intervention` statusSelect. */
  targetStatus: number;
};

type EquipmentLink = {
  interventionId: number;
  interventionVersion?: number;
  equipmentId: number;
};

/**
 * The body calls the new status toStatus while the record calls it statusSelect; the matchers tie
 * the two names together for the action API. The time of the change is taken from the phone at the
 * moment of sending.
 */
export const updateInterventionStatus = ({ interventionId, version, targetStatus }: StatusChange) =>
  getActionApi().send({
    url: `/ws/yav/intervention/status/${interventionId}`,
    method: 'put',
    body: { toStatus: targetStatus, dateTime: getNowDateZonesISOString(), version },
    description: 'update intervention status',
    matchers: {
      modelName: MODEL.Intervention,
      id: interventionId,
      fields: { toStatus: 'statusSelect', version: 'version' },
    },
  });

/**
 * Linking and unlinking differ only in the service name. With add-equipment and intervention 7,
 * the url ends in intervention/add-equipment/7, and the equipment's id travels in the body.
 */
const createEquipmentChange =
  (service: string, description: string) =>
  ({ interventionId, interventionVersion, equipmentId }: EquipmentLink) =>
    getActionApi().send({
      url: `/ws/yav/intervention/${service}/${interventionId}`,
      method: 'put',
      body: { equipmentId, version: interventionVersion },
      description,
    });

export const linkEquipment = createEquipmentChange('add-equipment', 'link equipment');
export const unlinkEquipment = createEquipmentChange('remove-equipment', 'unlink equipment');
