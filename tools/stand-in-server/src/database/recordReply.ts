/*
 * Builds the reply for one record from the fields asked for. `recordReply` goes through the names,
 * `addField` follows a dotted name to the record that owns its last field, and `fieldValue` gives
 * the plain value or the related records. Those are rendered by `reference`, which comes back to
 * `addField` with `related` emptied, so extra fields apply to one level only.
 */
import type { Database, Entity } from './Database.ts';

/** Texts of the data in the user's language, by their original. */
export type Translations = Record<string, string>;

/**
 * `related` maps a field to the extra fields shown in each record it leads to.
 */
type ReplyOptions = { translations?: Translations; related?: Record<string, string[]> };

type Reply = Record<string, unknown>;

const commonNames = ['fullName', 'name', 'title'];

/** A related record as the server sends it inside another: its identity and its names. */
function reference(database: Database, entity: Entity, options: ReplyOptions, more: string[]) {
  const { model, record } = entity;
  const names = commonNames.filter((name) => name in record);
  const reply: Reply = { id: record.id, $version: record.version };
  for (const field of new Set([...names, ...(database.schema[model]?.names ?? []), ...more])) {
    addField(database, entity, field, options, reply);
  }
  return reply;
}

function fieldValue(database: Database, entity: Entity, field: string, options: ReplyOptions) {
  const relation = database.relation(entity.model, field);
  if (!relation) {
    const value = entity.record[field] ?? null;
    const decimals = database.schema[entity.model]?.decimals[field];
    // With 2 decimals, 1.5 is answered as the text "1.50".
    return decimals !== undefined && typeof value === 'number' ? value.toFixed(decimals) : value;
  }
  const others = database
    .related(entity, field)
    .map((other) =>
      reference(database, other, { ...options, related: {} }, options.related?.[field] ?? []),
    );
  // Where nothing is related, a to-many field gives an empty list and a to-one field null.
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
  // Follows the first related record at each step; once one is missing, the owner stays undefined
  // and the reply holds null.
  for (const step of path) owner = owner && database.related(owner, step)[0];
  if (!owner) {
    reply[name] = null;
    return;
  }
  reply[name] = fieldValue(database, owner, field, options);
  const translated = options.translations?.[owner.record[field]];
  if (translated !== undefined) reply[`$t:${name}`] = translated;
}

/** The asked fields of a record, dotted names flat; all own fields for those who give no list. */
export function recordReply(
  database: Database,
  entity: Entity,
  fields: string[] | undefined,
  options: ReplyOptions = {},
): Reply {
  const { model, record } = entity;
  // Relations are added by name because a record may hold nothing for them.
  const own = () => [
    ...Object.keys(record),
    ...Object.keys(database.schema[model]?.relations ?? {}),
  ];
  const names = fields ?? own();
  const reply: Reply = { id: record.id, version: record.version };
  for (const name of new Set([...names, ...Object.keys(options.related ?? {})])) {
    // Both are already in the reply.
    if (name !== 'id' && name !== 'version') addField(database, entity, name, options, reply);
  }
  return reply;
}
