/*
 * Keeps the records of all models in memory and answers lookups, writes and dotted field names.
 * Writes pass through `assign`, which drops what the model can't hold and reduces relations to
 * ids; reads go the other way and turn ids back into records through `related`. Collections that
 * are defined by a field on the other model are not stored but found through an index. Each write
 * raises the table's `changes`, and that count tells when the index is out of date.
 */
import type { ModelSchema, Schema } from '../suite/loadSchema.ts';
import type { Relation } from '../suite/relations.ts';
import { ServiceFailure } from './ServiceFailure.ts';

export type StoredRecord = { id: number; version: number; [field: string]: any };

/** Rows of each model, by class name. A relation is written as the id of the other record. */
export type SampleData = Record<string, Array<{ id: number; [field: string]: unknown }>>;

/** A record together with its model: what dotted field names start from. */
export type Entity = { model: string; record: StoredRecord };

/**
 * `nextId` stays above the ids in use, and removing a record does not lower it, so ids are not
 * given out twice.
 */
type Table = { records: Map<number, StoredRecord>; nextId: number; changes: number };

/**
 * An index of one field, valid only while `changes` equals the count of the table it was built
 * from.
 */
type BackReferences = { changes: number; byTarget: Map<number, StoredRecord[]> };

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * `{ id: 5 }`, "5" and 5 all become 5; null, 0, an empty string and an object without an id become
 * null.
 */
function toId(value: unknown): unknown {
  const id = isRecord(value) ? 'id' in value && value.id : value;
  return id ? Number(id) : null;
}

const isLink = (value: unknown): boolean =>
  [value].flat().some((item) => isRecord(item) && 'id' in item);

/**
 * Brings a value into the form in which records hold it. Empty entries of a relation list are
 * dropped, so `[{ id: 2 }, null]` is stored as `[2]`.
 */
function storedValue(field: string, value: unknown, schema: ModelSchema | undefined): unknown {
  if (schema?.relations[field]) {
    return Array.isArray(value) ? value.map(toId).filter((id) => id !== null) : toId(value);
  }
  // Decimals may come as text: "12.50" is stored as 12.5. Blank text is left alone, since
  // `Number('')` would turn it into 0.
  if (schema && field in schema.decimals && typeof value === 'string' && value.trim() !== '') {
    const number = Number(value);
    if (Number.isNaN(number)) throw new ServiceFailure('Wrong value', `${field}: ${value}`);
    return number;
  }
  return value;
}

/** Records in memory, with versions that rise at each write. */
export class Database {
  private tables = new Map<string, Table>();
  private backReferences = new Map<string, BackReferences>();

  readonly schema: Schema;

  /**
   * Sample rows don't pass through `storedValue`, so their relations must be ids already.
   */
  constructor(schema: Schema, data: SampleData) {
    this.schema = schema;
    for (const [model, rows] of Object.entries(data)) {
      const table = this.table(model);
      for (const row of rows) {
        if (table.records.has(row.id)) throw new Error(`${model} ${row.id} is there twice`);
        // The row wins over the defaults, and both over version 1. The clone keeps later writes
        // out of the sample data and the schema's defaults.
        table.records.set(row.id, {
          version: 1,
          ...structuredClone({ ...schema[model]?.defaults, ...row }),
        });
        table.nextId = Math.max(table.nextId, row.id + 1);
      }
    }
  }

  /**
   * Creates the table on first use, so a model without data reads as empty instead of failing.
   */
  private table(model: string): Table {
    let table = this.tables.get(model);
    if (!table) {
      table = { records: new Map(), nextId: 1, changes: 0 };
      this.tables.set(model, table);
    }
    return table;
  }

  /** The class name behind a short name such as "User", as queries write it. */
  modelNamed(shortName: string): string | undefined {
    // The dot in front keeps "Move" from matching a class that ends in "StockMove".
    return Object.keys(this.schema).find((model) => model.endsWith(`.${shortName}`));
  }

  relation(model: string, field: string): Relation | undefined {
    return this.schema[model]?.relations[field];
  }

  /**
   * The array is new but the records are the stored ones: changing one here changes the database
   * without raising its version.
   */
  all(model: string): StoredRecord[] {
    return [...this.table(model).records.values()];
  }

  find(model: string, id: number | string | null | undefined): StoredRecord | undefined {
    return id == null ? undefined : this.table(model).records.get(Number(id));
  }

  get(model: string, id: number | string | null | undefined): StoredRecord {
    const record = this.find(model, id);
    if (!record)
      throw new ServiceFailure('Record not found', 'The record no longer exists.', {
        model,
        id,
      });
    return record;
  }

  insert(model: string, values: Record<string, unknown>): StoredRecord {
    const table = this.table(model);
    const record: StoredRecord = {
      version: 0,
      createdOn: timestamp(),
      ...structuredClone(this.schema[model]?.defaults),
      id: table.nextId,
    };
    // Runs before the record enters the table, so a wrong value that throws leaves no record
    // behind and uses up no id.
    this.assign(model, record, values);
    table.records.set(record.id, record);
    table.nextId += 1;
    table.changes += 1;
    return record;
  }

  update(model: string, id: number | string, values: Record<string, unknown>): StoredRecord {
    const record = this.get(model, id);
    this.assign(model, record, values);
    record.version += 1;
    record.updatedOn = timestamp();
    this.table(model).changes += 1;
    return record;
  }

  remove(model: string, id: number | string): void {
    // Called only for its exception when the record is missing. Ids that other records hold of the
    // removed one stay, and `related` skips them.
    this.get(model, id);
    const table = this.table(model);
    table.records.delete(Number(id));
    table.changes += 1;
  }

  private assign(model: string, record: StoredRecord, values: Record<string, unknown>): void {
    const schema = this.schema[model];
    for (const [field, value] of Object.entries(values)) {
      const relation = schema?.relations[field];
      // Skips names such as "$selected" or "partner.name"; `id` and `version` are left to the
      // database itself.
      const isOwnField = !['id', 'version'].includes(field) && !/^\$|\./.test(field);
      // Forms send along records that the model has no field for.
      const isKnown = relation ? !relation.inverse : !isLink(value);
      if (isOwnField && isKnown) record[field] = storedValue(field, value, schema);
    }
  }

  /** The records that a relation leads to; none when it is empty. */
  related({ model, record }: Entity, field: string): Entity[] {
    // With an `inverse`, the other records hold the link and are searched for it; otherwise the
    // ids stand in this record's field, one or several.
    const relation = this.relation(model, field);
    if (!relation) return [];
    const found = relation.inverse
      ? this.pointingAt(relation.model, relation.inverse, record.id)
      : [record[field]].flat().map((id) => this.find(relation.model, id));
    return found
      .filter((other) => other !== undefined)
      .map((other) => ({ model: relation.model, record: other }));
  }

  private pointingAt(model: string, field: string, id: number): StoredRecord[] {
    const key = `${model}#${field}`;
    const { changes, records } = this.table(model);
    let known = this.backReferences.get(key);
    // Also true when there is no index yet. One pass over the table then serves all lookups on
    // this field until the next write to that model.
    if (known?.changes !== changes) {
      const byTarget = new Map<number, StoredRecord[]>();
      for (const record of records.values()) {
        const others = byTarget.get(record[field]);
        if (others) others.push(record);
        else byTarget.set(record[field], [record]);
      }
      known = { changes, byTarget };
      this.backReferences.set(key, known);
    }
    return known.byTarget.get(id) ?? [];
  }

  /** All values under a dotted name; several when it runs through a collection. */
  values(entity: Entity, path: string): unknown[] {
    // A relation hands the rest of the path to each record it leads to, so "lines.product.name"
    // gives one name per line that has one. Ending on a relation gives entities, not ids.
    const [field, ...rest] = path.split('.');
    if (this.relation(entity.model, field)) {
      const others = this.related(entity, field);
      return rest.length === 0
        ? others
        : others.flatMap((other) => this.values(other, rest.join('.')));
    }
    let value: any = entity.record[field];
    // Past a plain field, the steps go into the stored object itself. A missing step gives an
    // empty list, while 0 and false count as values.
    for (const step of rest) value = value?.[step];
    return value == null ? [] : [value].flat();
  }
}

export const timestamp = (): string => new Date().toISOString();
