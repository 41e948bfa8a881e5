/*
 * Tells by key which fields of a record to request, to sort by and to search in, from the tables
 * that `init` hands over. The names to request are worked out from the nested schema at first use
 * and kept until the next `init`. Before `init`, and for an unknown key, there are no fields to
 * request or search, and sorting is by `id`.
 */
import { checkNullString } from '../values/texts';
import type { CriteriaGroup } from './SearchCriterion';
import { ObjectFieldSchema } from './schemaContructor';

type FieldLists = Record<string, string[]>;

const IDENTITY_FIELDS = new Set(['id', '$version', 'version']);

export class ObjectFieldsProvider {
  private objectFields: Record<string, ObjectFieldSchema> = {};
  private searchFields: FieldLists = {};
  private sortFields: FieldLists = {};
  /**
   * Filed by schema object rather than by key, so keys that share a schema share its names.
   */
  private fieldNames = new Map<ObjectFieldSchema, string[]>();

  init({
    objectFields,
    searchFields,
    sortFields,
  }: {
    objectFields: Record<string, ObjectFieldSchema>;
    searchFields: FieldLists;
    sortFields: FieldLists;
  }) {
    this.objectFields = objectFields ?? {};
    this.searchFields = searchFields ?? {};
    this.sortFields = sortFields ?? {};
    // The kept names belong to the schemas of the previous tables.
    this.fieldNames.clear();
  }

  getObjectSchema(key: string): ObjectFieldSchema | null {
    return this.objectFields[key] ?? null;
  }

  getObjectFields(key: string): string[] {
    const schema = this.getObjectSchema(key);
    if (!schema) return [];
    const known = this.fieldNames.get(schema);
    // Every caller gets this same array, so it must not be altered.
    if (known) return known;
    const names = this.handleSchemaField(schema);
    this.fieldNames.set(schema, names);
    return names;
  }

  /**
   * Walks the schema depth first. A `partner` with `fullName` and a `city` that has a `name` gives
   * `partner`, `partner.fullName`, `partner.city`, `partner.city.name`. A schema must not contain
   * itself, or this wouldn't end.
   */
  handleSchemaField(schema: ObjectFieldSchema): string[] {
    const names = new Set<string>();
    for (const [name, member] of Object.entries(schema.fields)) {
      names.add(name);
      // Any other kind of member, an array among them, adds its own name and nothing below it.
      if (!(member instanceof ObjectFieldSchema)) continue;
      for (const inner of this.handleSchemaField(member)) {
        // Drops the identity fields of nested records: `partner.id` isn't listed, while an `id` of
        // the outermost schema is, by the line above.
        if (!IDENTITY_FIELDS.has(inner)) names.add(`${name}.${inner}`);
      }
    }
    return [...names];
  }

  getSortFields(key: string): string[] {
    return this.sortFields[key] ?? ['id'];
  }

  getSearchFields(key: string): string[] {
    return this.searchFields[key] ?? [];
  }

  getSearchCriterias(key: string, searchValue?: unknown): CriteriaGroup {
    // A blank search text gives a group without criteria instead of a search for blanks.
    const fields = checkNullString(searchValue) ? [] : this.getSearchFields(key);
    return {
      operator: 'or',
      criteria: fields.map((fieldName) => ({ fieldName, operator: 'like', value: searchValue })),
    };
  }
}

export const objectFieldsProvider = new ObjectFieldsProvider();

export const getObjectFields = (key: string) => objectFieldsProvider.getObjectFields(key);

export const getSortFields = (key: string) => objectFieldsProvider.getSortFields(key);

export const getSearchCriterias = (key: string, searchValue?: unknown) =>
  objectFieldsProvider.getSearchCriterias(key, searchValue);
