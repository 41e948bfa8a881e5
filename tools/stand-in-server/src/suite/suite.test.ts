/*
 * Starts a real server with the usual modules plus a small rental one, then drives it over HTTP as
 * a logged-in user and reads stored records back through the control. The tests share one server
 * and its data, so their order counts: the status set by the first is expected again by the search
 * in the third, which also counts on a single rental being there at the start.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { StandInControl, type StandInServer, startStandInServer } from '../index.ts';
import { people } from '../modules/base/users.ts';
import { modules } from '../modules/modules.ts';
import { models as earlierModels } from '../modules/stock/models.ts';
import { setService, statusService } from '../services/writeServices.ts';
import { modelNames } from './modelNames.ts';
import { inverse, many, one } from './relations.ts';
import type { ServerModule } from './ServerModule.ts';

/**
 * The new names share the package that the wildcard in the Renter role's rights covers, so another
 * package name here would leave that role without these models.
 */
const models = { ...earlierModels, ...modelNames('apps.rental', 'Rental', 'Deposit') };

/** A module of a few lines that uses every kind of row. */
const rental: ServerModule = {
  app: 'app-rental',
  models: {
    [models.Partner]: { extend: ({ id }) => ({ isRenter: id === 1 }) },
    [models.Rental]: {
      relations: {
        partner: one(models.Partner),
        productSet: many(models.Product),
        depositList: inverse(models.Deposit, 'rental'),
      },
      defaults: { statusSelect: 1 },
    },
    [models.Deposit]: { relations: { rental: one(models.Rental) } },
  },
  records: {
    [models.Rental]: [{ name: 'Summer', partner: 1, productSet: [1] }],
    [models.Deposit]: [{ name: 'Cash' }],
  },
  roles: [
    { name: 'Renter', users: [people.marie], rights: { 'com.zolvec.apps.rental.db.*': 'all' } },
  ],
  french: { Summer: 'Été', 'Rental status changed': 'Statut de la location modifié' },
  services: [
    statusService({
      model: models.Rental,
      path: 'rental/:id',
      member: 'toStatus',
      to: { start: 2, stop: 3 },
      from: { 3: [2] },
      messageStatus: 'Rental status changed',
    }),
    setService({
      model: models.Rental,
      path: 'rental/add-product/:id',
      set: 'productSet',
      member: 'productId',
      way: 'add',
    }),
    setService({
      model: models.Rental,
      path: 'rental/remove-product/:id',
      set: 'productSet',
      member: 'productId',
      way: 'remove',
    }),
    setService({
      model: models.Rental,
      path: 'rental/add-deposit/:id',
      set: 'depositList',
      member: 'depositIds',
      way: 'add',
    }),
  ],
  actions: { 'action-rental-price': ({ body }) => ({ values: { price: body.data.days * 12 } }) },
};

let server: StandInServer;
let control: StandInControl;
let headers: Record<string, string>;

before(async () => {
  // Port 0 lets the system pick a free port, so the address is known only from server.url once the
  // start has finished.
  server = await startStandInServer({ port: 0, quiet: true, modules: [...modules, rental] });
  control = new StandInControl(server.url);
  const login = { username: 'marie', password: 'marie' };
  const reply = await fetch(`${server.url}/callback`, {
    method: 'POST',
    body: JSON.stringify(login),
  });
  // Later requests need both the token and the cookie. Only the part before the first semicolon is
  // kept, since attributes such as Path don't belong in a Cookie header.
  headers = {
    'x-csrf-token': reply.headers.get('x-csrf-token') ?? '',
    cookie: reply.headers.getSetCookie()[0].split(';')[0],
  };
});
after(() => server.close());

/**
 * The body is left out when undefined, because fetch rejects a GET that has one. The HTTP status
 * is not looked at: callers check the codes inside the JSON reply.
 */
async function send(method: string, path: string, body?: unknown) {
  const reply = await fetch(`${server.url}/${path}`, {
    method,
    headers,
    ...(body !== undefined && { body: JSON.stringify(body) }),
  });
  return (await reply.json()) as any;
}

// The rental starts at status 1 by default. Stop (3) is allowed only from 2, so it gets 400, as
// does the unknown word. Start has no such condition and moves it to 2. The last stop would then
// be in order, but version 1 is out of date by now, hence 409.
test('a status service checks version, word and order, and answers in the language', async () => {
  const path = 'ws/yav/rental/1/';
  assert.equal((await send('PUT', path, { version: 1, toStatus: 'stop' })).codeStatus, 400);
  assert.equal((await send('PUT', path, { version: 1, toStatus: 'sell' })).codeStatus, 400);
  const started = await send('PUT', path, { version: 1, toStatus: 'start' });
  assert.equal(started.messageStatus, 'Statut de la location modifié');
  assert.equal((await send('PUT', path, { version: 1, toStatus: 'stop' })).codeStatus, 409);
  assert.equal((await control.record('Rental', 1)).statusSelect, 2);
});

test('sets take and lose records, whichever side holds them', async () => {
  // Each successful change raises the version by one, so the current one is read before every
  // call; a fixed number would fail from the second call on.
  const change = async (path: string, body: object) => {
    const { version } = await control.record('Rental', 1);
    const reply = await send('PUT', `ws/yav/rental/${path}/1`, { version, ...body });
    assert.equal(reply.object.version, version + 1);
  };
  // The set goes from [1] to [1, 2], stays so when 2 is added again, and ends as [2] once 1 is
  // removed.
  await change('add-product', { productId: 2 });
  await change('add-product', { productId: 2 });
  await change('remove-product', { productId: 1 });
  // The rental holds nothing for an inverse relation, so the link is looked for in the deposit's
  // own field.
  await change('add-deposit', { depositIds: [1] });
  assert.deepEqual((await control.record('Rental', 1)).productSet, [2]);
  assert.equal((await control.record('Deposit', 1)).rental, 1);
});

test('generic services create, copy, translate, link and delete for the users of a module', async () => {
  const path = `ws/rest/${models.Rental}`;
  // The model declares no visitor relation, and the created record comes back without it.
  const data = { name: 'Winter', partner: { id: 2 }, visitor: { id: 4 }, 'partner.name': 'x' };
  const [created] = (await send('PUT', path, { data })).data;
  // Naming the partner by id alone was accepted above; sending it with a version and a changed
  // name is refused with status -1.
  const whole = { ...data, partner: { id: 2, version: 1, name: 'Changed' } };
  assert.equal((await send('PUT', path, { data: whole })).status, -1);
  assert.equal(created.partner.fullName, 'P0002 - Le Vélo Vert');
  assert.deepEqual([created.statusSelect, created.visitor], [1, undefined]);
  // A copy comes back without id and version, as a draft still to be saved; the final count shows
  // that it was not stored.
  const [copied] = (await send('GET', `${path}/${created.id}/copy`)).data;
  assert.deepEqual([copied.id, copied.version, copied.name], [undefined, undefined, 'Winter']);
  // The stored name is Summer, so the match on été goes through the French text and ignores case.
  // Winter has no translation and stays out of the total.
  const found = await send('POST', `${path}/search`, {
    data: { criteria: [{ fieldName: 'name', operator: 'like', value: 'été' }] },
    translate: true,
  });
  assert.deepEqual(
    [found.total, found.data[0]['$t:name'], found.data[0].statusSelect],
    [1, 'Été', 2],
  );
  assert.equal((await send('DELETE', `${path}/${created.id}`)).status, 0);
  assert.equal((await control.records('Rental')).length, 1);
});

// Three days at 12 each give 36. The partner comes from an earlier module, and the rental module's
// extend adds isRenter, true only for id 1.
test('runs the actions of a module, and widens the records of earlier ones', async () => {
  const call = { action: 'action-rental-price', data: { days: 3 } };
  assert.equal((await send('POST', 'ws/action/', call)).data[0].values.price, 36);
  assert.equal((await control.record('Partner', 1)).isRenter, true);
});
