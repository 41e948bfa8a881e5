/*
 * Judges control lines and counts how far an entry has come. A judgement is stored on the line
 * first and then summed up on its sample; the progress is counted from those stored results on
 * each request, so no counter has to be kept in step.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { existingRecord } from '../../services/suiteReply.ts';
import { models } from './models.ts';
import { lineResult, notControlled, sampleResult } from './results.ts';

const linesOf = ({ database }: ServiceCall, sample: StoredRecord) =>
  database
    .related({ model: models.ControlEntrySample, record: sample }, 'controlEntryPlanLinesList')
    .map(({ record }) => record);

/** Judges what the line holds, and the sample with it. */
export function controlConformity(call: ServiceCall) {
  const { database, body } = call;
  const line = existingRecord(call, models.ControlEntryPlanLine, body.data?.context?.id);
  const { minimum, maximum } = database.get(models.ControlPlanLine, line.controlPlanLine);
  // A line without findings may hold an empty text, which JSON.parse would refuse, so it is read
  // as an empty object.
  const resultSelect = lineResult({ minimum, maximum }, JSON.parse(line.entryAttrs || '{}'));
  database.update(models.ControlEntryPlanLine, line.id, { resultSelect });

  const sample = database.get(models.ControlEntrySample, line.controlEntrySample);
  // Reads the lines again after the update above; read earlier, the sample would be judged by the
  // old result of this line.
  const results = linesOf(call, sample).map((other) => other.resultSelect);
  database.update(models.ControlEntrySample, sample.id, { resultSelect: sampleResult(results) });
  return { reload: true };
}

function progressValues(call: ServiceCall) {
  const { database, body } = call;
  const entry = existingRecord(call, models.ControlEntry, body.controlEntryId);
  const lines = database
    .related({ model: models.ControlEntry, record: entry }, 'controlEntrySamplesList')
    .flatMap(({ record }) => linesOf(call, record));
  const isControlled = (line: StoredRecord) => line.resultSelect !== notControlled;
  // Counts the distinct ids in a field whose lines are all controlled. It collects every id and
  // then drops those with an open line, so a sample with two of three lines controlled doesn't
  // count.
  const complete = (field: string) => {
    const all = new Set(lines.map((line) => line[field]));
    for (const line of lines) if (!isControlled(line)) all.delete(line[field]);
    return all.size;
  };
  // Converts the id so that one sent as text matches too. A missing id becomes NaN, which equals
  // nothing, and the count is 0.
  const controlledOf = (field: string, id: unknown) =>
    lines.filter((line) => line[field] === Number(id) && isControlled(line)).length;
  return {
    sampleCompletelyControlled: complete('controlEntrySample'),
    characteristicCompletelyControlled: complete('controlPlanLine'),
    characteristicControlledOnSample: controlledOf('controlEntrySample', body.sampleId),
    sampleControlledOnCharacteristic: controlledOf('controlPlanLine', body.characteristicId),
  };
}

export const controlServices: Route[] = [
  { method: 'POST', path: '/ws/yav/controlentry/progressValues', handle: progressValues },
];
