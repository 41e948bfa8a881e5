import type { Database, StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { checkRight } from '../../services/permissions.ts';
import { models } from './models.ts';

export function employeeOf({ database, user }: ServiceCall): StoredRecord {
  const employee = database.find(models.Employee, user.employee);
  if (!employee) throw new HttpFailure(400, 'You have no employee file.');
  return employee;
}

/** Only the manager of the employee and the personnel office decide on their reports. */
export function checkManager({ database, user }: ServiceCall, report: StoredRecord): void {
  const isOffice = database.find(models.Employee, user.employee)?.hrManager === true;
  const manager = database.find(models.Employee, report.employee)?.managerUser;
  if (!isOffice && manager !== user.id) {
    throw new HttpFailure(403, 'Only the manager of the employee may do this.');
  }
}

/** Totals follow their lines without a new version: whoever has the record open may go on. */
export function setTotals(
  database: Database,
  model: string,
  id: unknown,
  totals: Record<string, number>,
): void {
  const record = database.find(model, id as number | null);
  if (record) Object.assign(record, totals);
}

/** Null empties a field; what is missing stays as it is. */
export const emptied = (body: Record<string, unknown>, fields: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([member]) => body[member] === null)
      .map(([, field]) => [field, null]),
  );

export const allEmpty = (fields: Record<string, string>) =>
  Object.fromEntries(Object.values(fields).map((field) => [field, null]));

/** The generic deletion, with a check before it and what follows from it. */
export const deletion = ({
  model,
  check,
  after,
}: {
  model: string;
  check?: (database: Database, record: StoredRecord) => void;
  after?: (database: Database, record: StoredRecord) => void;
}): Route => ({
  method: 'DELETE',
  path: `/ws/rest/${model}/:id`,
  handle: (call) => {
    const { database, params } = call;
    checkRight(call, model, 'canRemove');
    const record = database.get(model, params.id);
    check?.(database, record);
    database.remove(model, record.id);
    after?.(database, record);
    return { status: 0, data: [{ id: record.id }] };
  },
});
