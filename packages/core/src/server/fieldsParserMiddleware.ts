import { isPlainObject } from '../values/records';

function putAt(record: Record<string, any>, path: string[], value: any) {
  const [name, ...rest] = path;
  if (rest.length === 0) {
    record[name] = value;
    return;
  }
  // A relation that is null stays null: a record in its place would count as present.
  if (record[name] === null) return;
  if (record[name] === undefined) {
    if (value == null) return;
    record[name] = {};
  }
  if (!isPlainObject(record[name])) return;
  record[name] = { ...record[name] };
  putAt(record[name], rest, value);
}

function nestFields(value: any): any {
  if (Array.isArray(value)) return value.map(nestFields);
  if (!isPlainObject(value)) return value;

  const record: Record<string, any> = {};
  const dotted: string[] = [];
  for (const key of Object.keys(value)) {
    if (key.includes('.')) dotted.push(key);
    else record[key] = nestFields(value[key]);
  }
  for (const key of dotted) putAt(record, key.split('.'), nestFields(value[key]));
  // Built key by key it would take half as much memory again, and lists hold thousands.
  return { ...record };
}

/** The server answers "partner.fullName" flat; screens read it inside `partner`. */
export function fieldsParserMiddleware<T extends { data?: any }>(reply: T): T {
  if (reply?.data?.data) reply.data.data = nestFields(reply.data.data);
  return reply;
}
