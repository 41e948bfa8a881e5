import type { Database, Entity } from './Database.ts';
import { decimalFields, referenceFields, relations, translatedFields } from './relations.ts';

/** Texts of the data in the user's language, by their original. */
export type Translations = Record<string, string>;

export type ReplyOptions = { translations?: Translations; related?: Record<string, string[]> };

type Reply = Record<string, unknown>;

function scalar(field: string, value: unknown): unknown {
  const decimals = decimalFields[field];
  return decimals !== undefined && typeof value === 'number' ? value.toFixed(decimals) : value;
}

function translation(entity: Entity, field: string, options: ReplyOptions): string | undefined {
  if (!translatedFields[entity.model]?.includes(field)) return undefined;
  return options.translations?.[entity.record[field]];
}

/** A related record as the server sends it inside another: its identity and its name. */
function reference(database: Database, entity: Entity, options: ReplyOptions, more: string[]) {
  const { model, record } = entity;
  const names = referenceFields[model] ?? ['fullName' in record ? 'fullName' : 'name'];
  const reply: Reply = { id: record.id, $version: record.version };
  for (const field of [...names, ...more]) addField(database, entity, field, options, reply);
  return reply;
}

function fieldValue(database: Database, entity: Entity, field: string, options: ReplyOptions) {
  const relation = relations[entity.model]?.[field];
  if (!relation) return scalar(field, entity.record[field] ?? null);
  const others = database
    .related(entity, field)
    .map((other) =>
      reference(database, other, { ...options, related: {} }, options.related?.[field] ?? []),
    );
  return relation.many ? others : (others[0] ?? null);
}

function addField(
  database: Database,
  entity: Entity,
  name: string,
  options: ReplyOptions,
  reply: Reply,
): void {
  const path = name.split('.');
  const field = path.pop() as string;
  let owner: Entity | undefined = entity;
  for (const step of path) owner = owner && database.related(owner, step)[0];
  if (!owner) {
    reply[name] = null;
    return;
  }
  reply[name] = fieldValue(database, owner, field, options);
  const translated = translation(owner, field, options);
  if (translated !== undefined) reply[`$t:${name}`] = translated;
}

/** The asked fields of a record, dotted names flat; all own fields when none are asked for. */
export function recordReply(
  database: Database,
  entity: Entity,
  fields: string[] | undefined,
  options: ReplyOptions = {},
): Reply {
  const { model, record } = entity;
  const names = fields ?? [...Object.keys(record), ...Object.keys(relations[model] ?? {})];
  const reply: Reply = { id: record.id, version: record.version };
  for (const name of new Set([...names, ...Object.keys(options.related ?? {})])) {
    if (name !== 'id' && name !== 'version') addField(database, entity, name, options, reply);
  }
  return reply;
}
