/** A record of the server. Which fields it holds depends on what was asked for. */
export type ServerRecord = LooseRecord & { id: number; version?: number };

/** A decimal of the server, which comes as a number or as a text. */
export type Decimal = number | string | null;

/** What the server answers or a module hands over, where nothing tells its fields beforehand. */
// biome-ignore lint/suspicious/noExplicitAny: what the fields hold is up to the server.
export type LooseRecord = Record<string, any>;

type DisplayedItem = LooseRecord | null | undefined;

export const displayItemName = (item: DisplayedItem): string => item?.name;
export const displayItemFullname = (item: DisplayedItem): string => item?.fullName;
export const displayItemTitle = (item: DisplayedItem): string => item?.title;

/**
 * The value at a dotted path. Replies carry some related fields flat, under their whole path as a
 * name: that one wins over the nested form.
 */
export function fetchJsonField(
  record: LooseRecord | null | undefined,
  path?: string | null,
): LooseRecord[string] {
  if (record == null) return undefined;
  if (path == null) return record;

  const cleanPath = path.replaceAll('?', '');
  const flatValue = record[cleanPath];
  const firstPoint = cleanPath.indexOf('.');
  if (flatValue != null || firstPoint < 0) return flatValue;
  return fetchJsonField(record[cleanPath.slice(0, firstPoint)], cleanPath.slice(firstPoint + 1));
}

export const filterObjectsFields = (
  list: ServerRecord[],
  fieldNames?: string[] | null,
): ServerRecord[] =>
  fieldNames?.length ? list?.map((record) => pickFieldsOfObject(record, fieldNames)) : list;

type RequestBody = {
  formattedData: LooseRecord | null;
  /** From the path of a field in the body to the name of the record's field. */
  matchers: Record<string, string>;
};

/** The body of a record's update: related records go by their id alone. */
export function formatRequestBody(
  record?: LooseRecord | null,
  prefix?: string | null,
): RequestBody {
  if (isEmpty(record)) return { formattedData: null, matchers: {} };

  const formattedData: LooseRecord = {};
  const matchers: Record<string, string> = {};
  for (const [name, value] of Object.entries(record!)) {
    matchers[prefix ? `${prefix}.${name}` : name] = name;
    formattedData[name] = typeof value === 'object' && value !== null ? { id: value.id } : value;
  }
  return { formattedData, matchers };
}

/** True for nothing and for a record without fields; an empty list or text is a value. */
export const isEmpty = (value: unknown): boolean =>
  value == null || (isPlainObject(value) && Object.keys(value).length === 0);

export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
}

export function pickFieldsOfObject(record: ServerRecord, fieldNames: string[]): ServerRecord {
  const picked: ServerRecord = { id: record?.id, version: record?.version };
  for (const name of fieldNames ?? []) picked[name] = fetchJsonField(record, name);
  return picked;
}
