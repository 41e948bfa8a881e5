import type { StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { existingRecord } from '../../services/suiteReply.ts';
import { setService, statusService, updateService } from '../../services/writeServices.ts';
import { localTime } from '../../suite/dates.ts';
import { models } from './models.ts';
import { finished, planned, started, suspended } from './statuses.ts';

/** Hours from the client's request until now, for one of the guaranteed times. */
function tellRequest({ database }: ServiceCall, visit: StoredRecord, field: string): void {
  const request = database.find(models.CustomerRequest, visit.customerRequest);
  if (!request) return;
  const hours = (Date.now() - Date.parse(request.requestDateTime)) / 3_600_000;
  database.update(models.CustomerRequest, request.id, { [field]: Math.round(hours * 10) / 10 });
}

function changeClock(call: ServiceCall, visit: StoredRecord, status: number | string) {
  const dateTime: string = call.body.dateTime ?? localTime(new Date());
  const now = Date.parse(dateTime);
  if (Number.isNaN(now)) throw new HttpFailure(400, 'The date is wrong.');
  if (status === started) {
    if (visit.statusSelect === planned) tellRequest(call, visit, 'realGit');
    return { startDateTime: visit.startDateTime ?? dateTime, lastStartDateTime: dateTime };
  }
  if (status === finished) tellRequest(call, visit, 'realGrt');
  if (visit.statusSelect !== started) return {};
  const seconds = Math.max(0, Math.round((now - Date.parse(visit.lastStartDateTime)) / 1000));
  return { totalDuration: visit.totalDuration + seconds };
}

const equipmentOfVisit = {
  model: models.Intervention,
  set: 'equipmentSet',
  member: 'equipmentId',
};

export const interventionServices = [
  statusService({
    model: models.Intervention,
    path: 'intervention/status/:id',
    member: 'toStatus',
    to: { [started]: started, [suspended]: suspended, [finished]: finished },
    from: {
      [started]: [planned, suspended],
      [suspended]: [started],
      [finished]: [started, suspended],
    },
    prepare: changeClock,
    messageStatus: 'Intervention status changed',
  }),
  setService({
    ...equipmentOfVisit,
    path: 'intervention/add-equipment/:id',
    way: 'add',
    messageStatus: 'Equipment linked to the intervention',
  }),
  setService({
    ...equipmentOfVisit,
    path: 'intervention/remove-equipment/:id',
    way: 'remove',
    messageStatus: 'Equipment unlinked from the intervention',
  }),
  // The same member names the stored file when a picture comes, and the picture when it goes.
  updateService({
    model: models.Equipment,
    path: 'equipment/add-picture/:id',
    prepare: (call, equipment) => {
      const file = existingRecord(call, models.MetaFile, call.body.pictureId);
      call.database.insert(models.Picture, { equipment: equipment.id, pictureFile: file.id });
    },
  }),
  updateService({
    model: models.Equipment,
    path: 'equipment/remove-picture/:id',
    prepare: (call, equipment) => {
      const picture = existingRecord(call, models.Picture, call.body.pictureId);
      if (picture.equipment !== equipment.id) {
        throw new HttpFailure(400, 'The picture belongs to another equipment.');
      }
      call.database.remove(models.Picture, picture.id);
    },
  }),
];
