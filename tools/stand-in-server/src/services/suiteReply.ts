import type { StoredRecord } from '../database/Database.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { ServiceCall } from '../http/routes.ts';

/** The reply of the suite's own services to a write. */
export const written = (messageStatus: string, { id, version }: StoredRecord) => ({
  codeStatus: 200,
  messageStatus,
  object: { id, version },
});

export function existingRecord({ database }: ServiceCall, model: string, id: unknown) {
  const record = database.find(model, id as string);
  if (!record) throw new HttpFailure(404, 'The record no longer exists.');
  return record;
}

/** The record that a service works on, refused when the caller knows an older version of it. */
export function currentRecord(
  call: ServiceCall,
  model: string,
  id: unknown,
  version: unknown = call.body.version,
) {
  const record = existingRecord(call, model, id);
  if (version == null) throw new HttpFailure(400, 'The version is missing.');
  if (Number(version) !== record.version) {
    throw new HttpFailure(
      409,
      'The record was changed by somebody else. Refresh it and try again.',
    );
  }
  return record;
}

/** A quantity as the services take it: a number that isn't negative, or its text. */
export function quantity(value: unknown, name: string): number {
  const number = Number(value ?? Number.NaN);
  if (Number.isNaN(number) || number < 0) throw new HttpFailure(400, `${name} is wrong: ${value}.`);
  return number;
}

/** Only the fields that the caller gave. */
export function given(values: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined));
}
