/*
 * Describes a model's fields from the database schema and adds the custom fields stored as
 * records. A model the schema doesn't know is no error: it gets a single name column called
 * "name", and custom fields if there are some for it.
 */
import type { Route, ServiceCall } from '../http/routes.ts';
import { models } from '../modules/base/models.ts';

/** What the server knows of a model's fields: selections, relations and custom fields. */
function fieldsOf({ database, params }: ServiceCall) {
  const { model } = params;
  const { names = [], relations = {}, selections = {} } = database.schema[model] ?? {};
  const nameColumn = names[0] ?? 'name';
  // Keyed by field name, so later entries replace earlier ones: a field listed under both
  // relations and selections comes out as a selection.
  const fields = new Map<string, Record<string, unknown>>([
    [nameColumn, { name: nameColumn, type: 'STRING', nameColumn: true }],
  ]);
  for (const [name, { model: target, many }] of Object.entries(relations)) {
    fields.set(name, { name, type: many ? 'MANY_TO_MANY' : 'MANY_TO_ONE', target });
  }
  for (const [name, items] of Object.entries(selections)) {
    const selectionList = items.map(([value, title], order) => ({
      value: String(value),
      title,
      order,
    }));
    fields.set(name, { name, type: 'INTEGER', selectionList });
  }
  const jsonFields: Record<string, Record<string, unknown>> = {};
  for (const field of database.all(models.MetaJsonField)) {
    if (field.model !== model) continue;
    const { name, title, type, selectionList = [] } = field;
    // Custom fields are grouped by the field that holds them, then by their own name.
    jsonFields[field.modelField] ??= {};
    jsonFields[field.modelField][name] = { name, title, type, selectionList };
  }
  return { status: 0, data: { model, fields: [...fields.values()], jsonFields } };
}

export const metadataRoutes: Route[] = [
  { method: 'GET', path: '/ws/meta/fields/:model', handle: fieldsOf },
];
