import type { StoredRecord } from '../database/Database.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { currentRecord, existingRecord, quantity, written } from './suiteReply.ts';

type Values = Record<string, unknown>;

type Write = {
  model: string;
  /** Behind "/ws/yav/", with the record as ":id". */
  path: string;
  method?: Route['method'];
  messageStatus?: string;
};

type Change = Write & {
  /** The service takes no version. */
  isUnversioned?: boolean;
  /** Checks the record, does what goes with the write, and may give more values for it. */
  prepare?: (call: ServiceCall, record: StoredRecord) => Values | void;
  after?: (call: ServiceCall, record: StoredRecord) => void;
};

/** Members of the body with the fields that they fill. */
type Fields = Record<string, string>;

/** Reads the body's members. Those that are missing or null leave their field as it is. */
function valuesOf(call: ServiceCall, model: string, fields: Fields): Values {
  const { database, body } = call;
  const members = Object.entries(fields).filter(([member]) => body[member] != null);
  return Object.fromEntries(
    members.map(([member, field]) => {
      const relation = database.relation(model, field);
      const value = body[member];
      if (relation) {
        const ids = [value].flat().map((id) => existingRecord(call, relation.model, id).id);
        return [field, relation.many ? ids : ids[0]];
      }
      const isDecimal = field in (database.schema[model]?.decimals ?? {});
      return [field, isDecimal ? quantity(value, member) : value];
    }),
  );
}

/** Creates a record out of the body's members. */
export const createService = ({
  model,
  path,
  fields,
  idName = 'id',
  prepare,
  after,
  messageStatus = 'Successfully created',
}: Write & {
  fields: Fields;
  /** The name under which the reply tells the id, as in "timesheetId". */
  idName?: string;
  prepare?: (call: ServiceCall, values: Values) => Values | void;
  after?: (call: ServiceCall, record: StoredRecord) => void;
}): Route => ({
  method: 'POST',
  path: `/ws/yav/${path}`,
  handle: (call) => {
    const values = valuesOf(call, model, fields);
    const record = call.database.insert(model, { ...values, ...prepare?.(call, values) });
    after?.(call, record);
    const reply = written(messageStatus, record);
    return { ...reply, object: { ...reply.object, [idName]: record.id } };
  },
});

/** Checks the version and changes fields of a record. */
export const updateService = ({
  model,
  path,
  method = 'PUT',
  fields = {},
  isUnversioned = false,
  prepare,
  after,
  messageStatus = 'Successfully updated',
}: Change & { fields?: Fields }): Route => ({
  method,
  path: `/ws/yav/${path}`,
  handle: (call) => {
    const record = isUnversioned
      ? existingRecord(call, model, call.params.id)
      : currentRecord(call, model, call.params.id);
    const more = prepare?.(call, record);
    const values = valuesOf(call, model, fields);
    call.database.update(model, record.id, { ...values, ...more });
    after?.(call, record);
    return written(messageStatus, record);
  },
});

type Status = number | string;

/** Takes a record to the status that the body names, or to the only one that the service has. */
export const statusService = ({
  member = 'status',
  field = 'statusSelect',
  to,
  from,
  prepare,
  ...service
}: Omit<Change, 'prepare'> & {
  /** The body's member with the wanted status. */
  member?: string;
  field?: string;
  /** The status, or the statuses by the words or numbers that the body may hold. */
  to: Status | Record<string, Status>;
  /** The statuses that each status may follow; any when it isn't named. */
  from?: Record<Status, Status[]>;
  prepare?: (call: ServiceCall, record: StoredRecord, status: Status) => Values | void;
}): Route =>
  updateService({
    ...service,
    prepare: (call, record) => {
      const wanted = String(call.body[member]);
      const status = typeof to !== 'object' ? to : Object.hasOwn(to, wanted) ? to[wanted] : null;
      if (status === null) throw new HttpFailure(400, `There is no status ${wanted}.`);
      if (from?.[status] && !from[status].includes(record[field])) {
        throw new HttpFailure(400, 'This status is not possible now.');
      }
      return { [field]: status, ...prepare?.(call, record, status) };
    },
  });

/** Adds records to a set of another, or takes them out of it. */
export const setService = ({
  set,
  member,
  way,
  prepare,
  ...service
}: Omit<Change, 'after'> & {
  /** The field with the set. */
  set: string;
  /** The body's member with the id, or with a list of them. */
  member: string;
  way: 'add' | 'remove';
}): Route =>
  updateService({
    ...service,
    prepare: (call, record) => {
      const more = prepare?.(call, record);
      const { database, body } = call;
      const relation = database.relation(service.model, set);
      if (!relation) throw new Error(`${service.model} has no set ${set}.`);
      const ids = [body[member]].flat().map((id) => existingRecord(call, relation.model, id).id);
      if (relation.inverse) {
        // The members themselves tell whom they belong to.
        const owner = way === 'add' ? record.id : null;
        for (const id of ids) database.update(relation.model, id, { [relation.inverse]: owner });
        return more;
      }
      const others = ((record[set] as number[]) ?? []).filter((id) => !ids.includes(id));
      return {
        [set]: way === 'add' ? [...others, ...ids] : others,
        ...more,
      };
    },
  });
