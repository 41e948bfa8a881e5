/*
 * Reads, searches, saves, copies and removes records of whichever model the path names. Before
 * stored records are touched, modelOf checks the class name and the right that the request needs,
 * and it throws if either fails. Replies are built from the database after the work is done, so a
 * save answers with the record as it then stands.
 */
import type { StoredRecord } from '../database/Database.ts';
import { recordReply } from '../database/recordReply.ts';
import { ServiceFailure } from '../database/ServiceFailure.ts';
import { search } from '../database/search.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { checkRight } from './permissions.ts';

/** Classes of the older server generation; this server says so as a newer one does. */
const movedModels =
  /^com\.zolvec\.(apps\.base\.db\.App\w*|exception\.db\.TraceBack|apps\.message\.db\.EmailAddress)$/;

/** Only the classes of what is installed are there. */
function isInstalled({ database }: ServiceCall, model: string): boolean {
  // The last dot is kept, so that a package doesn't match another one whose name merely begins
  // alike.
  const packageName = model.slice(0, model.lastIndexOf('.') + 1);
  const known = Object.keys(database.schema).some((name) => name.startsWith(packageName));
  // One schema entry in the package is enough. Packages outside com.zolvec.apps pass anyway, and
  // an app's model without a schema entry passes once it has records.
  return known || !packageName.startsWith('com.zolvec.apps.') || database.all(model).length > 0;
}

function modelOf(call: ServiceCall, right: 'canRead' | 'canWrite' | 'canCreate' | 'canRemove') {
  const { model } = call.params;
  // These names fit the class pattern below as well, so they have to be caught first to get the
  // failure that carries a cause.
  if (movedModels.test(model)) {
    const causeClass = 'class java.lang.ClassNotFoundException';
    throw new ServiceFailure('Unknown class', model, {
      causeClass,
      cause: `${causeClass}: ${model}`,
    });
  }
  const isClass = /^com\.zolvec\.([a-z]\w*\.)+db\.[A-Z]\w*$/.test(model);
  if (!isClass || !isInstalled(call, model)) {
    throw new ServiceFailure('Unknown class', model);
  }
  // Comes after the class checks: an unknown class is reported as unknown, whatever rights the
  // user has.
  checkRight(call, model, right);
  return model;
}

function list(call: ServiceCall, query: Parameters<typeof search>[2]) {
  const { database, body, texts } = call;
  const model = modelOf(call, 'canRead');
  const { entities, total } = search(database, model, query, texts);
  // The search gets the texts in any case, the reply only if the request asks for translation.
  const translations = body.translate ? texts : undefined;
  const data = entities.map((entity) =>
    recordReply(database, entity, query.fields, { translations }),
  );
  return { status: 0, offset: query.offset ?? 0, total, data };
}

/**
 * Checks no right itself, so modelOf has to run before it.
 */
function one(call: ServiceCall, id: number | string, fields?: string[]) {
  const { database, body, texts, params } = call;
  const entity = { model: params.model, record: database.get(params.model, id) };
  const options = { translations: body.translate ? texts : undefined, related: body.related };
  const data = [recordReply(database, entity, fields, options)];
  return { status: 0, data };
}

const isKnownRecord = (value: any): boolean => value != null && value.id != null;

/**
 * What a record refers to has to go by its id. Of two real servers, one would check the version of the
 * rest, another would store it.
 */
function checkReferences(values: Record<string, unknown>): void {
  for (const [field, value] of Object.entries(values)) {
    // A single value and a list are treated alike. { id: 5 } passes, { id: 5, name: 'A' } is
    // refused, and an object without an id passes, whatever else it holds.
    const whole = [value]
      .flat()
      .filter(isKnownRecord)
      .find((item) => Object.keys(item as object).length > 1);
    if (whole)
      throw new ServiceFailure('Concurrent update', `${field} came with more than its id.`);
  }
}

function save(call: ServiceCall, values: Record<string, any>) {
  const { database, params, user } = call;
  checkReferences(values);
  // An id in the path wins over one in the values. Without either the call creates a record and
  // needs canCreate instead of canWrite.
  const id = params.id ?? values.id;
  const model = modelOf(call, id == null ? 'canCreate' : 'canWrite');
  if (id == null) return saved(database.insert(model, { createdBy: user.id, ...values }));
  const version = values.version ?? values.$version;
  const current = database.get(model, id);
  // Number lets a version sent as text, such as "3", match a stored 3. Values without a version
  // are saved unchecked.
  if (version != null && Number(version) !== current.version) {
    throw new ServiceFailure(
      'Concurrent update',
      'The record was updated or deleted by another user. Refresh it and try again.',
    );
  }
  return saved(database.update(model, id, { updatedBy: user.id, ...values }));

  // The hooks run after the write and before the record is read for the reply, so what they change
  // in it is part of the answer.
  function saved(record: StoredRecord) {
    for (const onSave of database.schema[model]?.onSave ?? []) onSave(call, record);
    return one(call, record.id);
  }
}

/** A new record like the given one, not saved yet. */
function copy(call: ServiceCall) {
  modelOf(call, 'canRead');
  // Without id and version the values count as a new record when they are sent back to be saved.
  const { id, version, ...values } = one(call, call.params.id).data[0];
  return { status: 0, data: [values] };
}

function saveAll(call: ServiceCall) {
  const { data, records } = call.body;
  // A list in records goes before data. Its items are saved in their order, and the replies are
  // joined into one list.
  if (!Array.isArray(records)) return save(call, data ?? {});
  const replies = records.map((values) => save(call, values));
  return { status: 0, data: replies.flatMap((reply) => reply.data) };
}

const path = '/ws/rest/:model';

/** The generic services, alike for every model. */
export const recordRoutes: Route[] = [
  {
    method: 'GET',
    path,
    // Query values are text, so they become numbers here; without them the first 40 records are
    // given.
    handle: (call) =>
      list(call, {
        offset: Number(call.query.get('offset') ?? 0),
        limit: Number(call.query.get('limit') ?? 40),
      }),
  },
  { method: 'POST', path: `${path}/search`, handle: (call) => list(call, call.body) },
  {
    method: 'POST',
    path: `${path}/:id/fetch`,
    handle: (call) => {
      modelOf(call, 'canRead');
      return one(call, call.params.id, call.body.fields);
    },
  },
  {
    method: 'GET',
    path: `${path}/:id`,
    handle: (call) => {
      modelOf(call, 'canRead');
      return one(call, call.params.id);
    },
  },
  { method: 'GET', path: `${path}/:id/copy`, handle: copy },
  { method: 'PUT', path, handle: saveAll },
  { method: 'POST', path, handle: saveAll },
  { method: 'POST', path: `${path}/:id`, handle: saveAll },
  {
    method: 'DELETE',
    path: `${path}/:id`,
    handle: (call) => {
      const model = modelOf(call, 'canRemove');
      call.database.remove(model, call.params.id);
      // The record is gone by now, so the reply takes its id from the path, as a number.
      return { status: 0, data: [{ id: Number(call.params.id) }] };
    },
  },
];
