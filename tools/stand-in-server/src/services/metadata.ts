import { selections } from '../data/selections.ts';
import { models } from '../database/models.ts';
import { referenceFields, relations } from '../database/relations.ts';
import type { Route, ServiceCall } from '../http/routes.ts';

/** What the server knows of a model's fields: selections, relations and custom fields. */
function fieldsOf({ database, params }: ServiceCall) {
  const { model } = params;
  const names = referenceFields[model] ?? ['name'];
  const fields = new Map<string, Record<string, unknown>>(
    names.map((name) => [name, { name, type: 'STRING', nameColumn: true }]),
  );
  for (const [name, { model: target, many }] of Object.entries(relations[model] ?? {})) {
    fields.set(name, { name, type: many ? 'MANY_TO_MANY' : 'MANY_TO_ONE', target });
  }
  for (const [name, items] of Object.entries(selections[model] ?? {})) {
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
    jsonFields[field.modelField] ??= {};
    jsonFields[field.modelField][name] = { name, title, type, selectionList };
  }
  return { status: 0, data: { model, fields: [...fields.values()], jsonFields } };
}

export const metadataRoutes: Route[] = [
  { method: 'GET', path: '/ws/meta/fields/:model', handle: fieldsOf },
];
