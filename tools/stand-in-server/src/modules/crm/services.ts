/*
 * Validates a whole tour or a single line of it. Both go through one helper, which marks the
 * planned event as realized and returns the field to store on the line. The tour service writes
 * that field to its lines itself, while the line service hands it back from its prepare step.
 */
import type { Database, StoredRecord } from '../../database/Database.ts';
import { updateService } from '../../services/writeServices.ts';
import { models } from './models.ts';

const realized = 2;

/** A visit that was made; the event that was planned for it took place. */
function validateVisit(database: Database, { event }: StoredRecord): { isValidated: true } {
  // A line whose event isn't found is validated all the same.
  if (database.find(models.Event, event)) {
    database.update(models.Event, event, { statusSelect: realized });
  }
  return { isValidated: true };
}

export const tourServices = [
  updateService({
    model: models.Tour,
    path: 'tour/validate/:id',
    isUnversioned: true,
    messageStatus: 'Tour successfully validated',
    prepare: ({ database }, tour) => {
      for (const line of database.all(models.TourLine)) {
        // Lines validated earlier are passed over, so their events aren't written a second time.
        if (line.tour !== tour.id || line.isValidated) continue;
        database.update(models.TourLine, line.id, validateVisit(database, line));
      }
    },
  }),
  updateService({
    model: models.TourLine,
    path: 'tour-line/validate/:id',
    isUnversioned: true,
    messageStatus: 'Tour step successfully validated',
    prepare: ({ database }, line) => validateVisit(database, line),
  }),
];
