/*
 * Starts one server for the whole run and checks it from outside, over HTTP. Tests talk to it as a
 * client would, and use the control to look into its records, to expire sessions and to order
 * faults. Before each test the data is reset and demo logs in, so tests do not depend on each
 * other's writes. The headers are shared: a test that logs in as someone else replaces them, and
 * the next login as demo puts them back.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { StandInControl, type StandInServer, startStandInServer } from './index.ts';
import { models } from './modules/stock/models.ts';

let server: StandInServer;
let control: StandInControl;
let headers: Record<string, string>;

/**
 * The users of these tests have their own name as password. A session needs two things on later
 * calls, the token and the cookie, and of the cookie just the name and value before the first
 * semicolon are sent back.
 */
async function logIn(username: string): Promise<Record<string, string>> {
  const reply = await fetch(`${server.url}//callback`, {
    method: 'POST',
    body: JSON.stringify({ username, password: username }),
  });
  assert.equal(reply.status, 200);
  return {
    'x-csrf-token': reply.headers.get('x-csrf-token') ?? '',
    cookie: reply.headers.getSetCookie()[0].split(';')[0],
  };
}

/**
 * The default for sentHeaders is read at each call, so it follows the latest login. A reply is
 * parsed as JSON whatever its status, which is why the tests that load files call fetch
 * themselves.
 */
async function send(method: string, path: string, body?: unknown, sentHeaders = headers) {
  const reply = await fetch(`${server.url}/${path}`, {
    method,
    headers: sentHeaders,
    ...(body !== undefined && { body: JSON.stringify(body) }),
  });
  return { status: reply.status, body: (await reply.json()) as any };
}

const searchOf = (model: string, query: unknown) => send('POST', `ws/rest/${model}/search`, query);

// Port 0 lets the system choose a free one, so the address is known only from server.url after the
// start.
before(async () => {
  server = await startStandInServer({ port: 0, quiet: true });
  control = new StandInControl(server.url);
});
beforeEach(async () => {
  // The login has to come after the reset: a test below expects it to be the first request on the
  // list.
  await control.reset();
  headers = await logIn('demo');
});
after(() => server.close());

test('checks the password, the cookie and the token', async () => {
  const credentials = { username: 'demo', password: 'wrong' };
  assert.equal((await send('POST', '/callback', credentials)).status, 401);
  const path = 'ws/yav/mobilesettings';
  assert.equal((await send('GET', path)).status, 200);
  // Either half of the session alone is refused: first the cookie without the token, then the
  // token without the cookie.
  assert.equal((await send('GET', path, undefined, { cookie: headers.cookie })).status, 401);
  const token = { 'x-csrf-token': headers['x-csrf-token'] };
  assert.equal((await send('GET', path, undefined, token)).status, 401);
  // Downloads are the exception, as the cookie alone is enough for them.
  const picture = `${server.url}/ws/rest/${models.MetaFile}/1001/content/download`;
  const cookieAlone = await fetch(picture, { headers: { cookie: headers.cookie } });
  assert.equal(cookieAlone.headers.get('content-type'), 'image/png');
  assert.equal((await fetch(picture)).status, 401);
});

test('tells who is logged in, until the session expires', async () => {
  const path = 'ws/public/app/info';
  assert.equal((await send('GET', path)).body.user.id, 2);
  await control.expireSessions();
  // The info route stays open without a session and merely leaves out the user, while the settings
  // route answers 401.
  assert.equal((await send('GET', path)).body.user, undefined);
  assert.equal((await send('GET', 'ws/yav/mobilesettings')).status, 401);
});

test('serves pages of this computer only', async () => {
  // These headers replace those of the login, so the origin alone decides between 200 and 403.
  const from = (origin: string) => send('GET', 'ws/public/app/info', undefined, { origin });
  assert.equal((await from('http://localhost:8081')).status, 200);
  assert.equal((await from('https://example.com')).status, 403);
});

test('answers related fields flat, with decimals as text and translations when asked', async () => {
  headers = await logIn('marie');
  const { body } = await searchOf(models.StockMoveLine, {
    data: { criteria: [{ fieldName: 'stockMove.id', operator: '=', value: 1 }] },
    fields: ['product', 'product.fullName', 'unit.name', 'qty', 'saleOrderLine.pickingOrderInfo'],
    limit: 2,
    offset: 1,
    translate: true,
  });
  // The total counts the four matching lines, not the two of this page. Because of offset 1, the
  // line checked below is the second match.
  assert.equal(body.total, 4);
  assert.equal(body.data.length, 2);
  const [line] = body.data;
  assert.equal(line.product.$version, 1);
  assert.equal(line['product.fullName'], '[TUB-700] Inner tube 700 x 28/38, 48 mm valve');
  assert.equal(line.qty, '20.00');
  assert.equal(line['$t:unit.name'], 'Pièce');
  assert.equal(line['saleOrderLine.pickingOrderInfo'], 'Pack the tubes flat.');
});

test('refuses a write that knows an old version', async () => {
  const path = `ws/rest/${models.StockMove}/1`;
  // The write names the version it knows. The first one raises it from 1 to 2, so the second,
  // still with 1, is out of date and must leave the note as it was.
  const first = await send('POST', path, { data: { id: 1, version: 1, note: 'Fragile' } });
  assert.equal(first.body.data[0].version, 2);
  const second = await send('POST', path, { data: { id: 1, version: 1, note: 'Lost' } });
  assert.equal(second.body.status, -1);
  assert.equal((await control.record(models.StockMove, 1)).note, 'Fragile');
  // The same conflict looks different here: the REST routes put status -1 in the body, while this
  // service answers with HTTP status 409.
  const realize = await send('PUT', 'ws/yav/stock-move/realize/1', { version: 1 });
  assert.equal(realize.status, 409);
});

test('realizes a delivery with exactly the picked quantities', async () => {
  const line = (await control.records(models.StockMoveLine)).find((record) => record.id === 2);
  const stockOf = async () => {
    const lines = await control.records(models.StockLocationLine);
    // Asking for the stockLocation finds the line of the whole quantity, as lines of single
    // tracking numbers do not have that field.
    return lines.find((row) => row.product === line?.product && row.stockLocation === 1)
      ?.currentQty;
  };
  const before = await stockOf();
  // Changing the line raises its own version to 2 but not that of the move, which is therefore
  // still realized with version 1.
  const update = await send('PUT', 'ws/yav/stock-move-line/2', { version: 1, realQty: 3 });
  assert.deepEqual(update.body.object, { id: 2, version: 2 });
  await send('PUT', 'ws/yav/stock-move/realize/1', { version: 1 });
  assert.equal((await control.record(models.StockMove, 1)).statusSelect, 3);
  assert.equal(await stockOf(), before - 3);
  // Sends the current version 2, so the 400 comes from the move being realized already and not
  // from a version conflict.
  const late = await send('PUT', 'ws/yav/stock-move-line/2', { version: 2, realQty: 9 });
  assert.equal(late.status, 400);
});

test('gives users only the records that their rights open', async () => {
  const reads = { StockMove: models.StockMove, Product: models.Product };
  // The two statuses stand in the order of the models in reads. A refusal is a -1 in the body.
  const expected = { demo: [0, 0], marie: [0, 0], guest: [-1, -1] };
  for (const [name, statuses] of Object.entries(expected)) {
    headers = await logIn(name);
    const replies = await Promise.all(Object.values(reads).map((model) => searchOf(model, {})));
    assert.deepEqual(
      replies.map((reply) => reply.body.status),
      statuses,
      name,
    );
  }
  headers = await logIn('marie');
  // Reading products worked for marie above, so this shows that the right to write is separate.
  const write = await send('POST', `ws/rest/${models.Product}/1`, {
    data: { version: 1, name: 'X' },
  });
  assert.equal(write.body.status, -1);
});

test('strikes matching calls with the faults that a test asks for', async () => {
  const path = 'ws/yav/mobilesettings';
  await control.addFault({ path, status: 500, message: 'Out of order' });
  // A call to another path is not struck and does not use up the fault either: the next matching
  // call still gets it.
  assert.equal((await searchOf(models.Unit, {})).status, 200);
  assert.deepEqual(await send('GET', path), {
    status: 500,
    body: { codeStatus: 500, messageStatus: 'Out of order' },
  });
  // A fault strikes once, so the same call succeeds now.
  assert.equal((await send('GET', path)).status, 200);

  await control.addFault({ path, status: -1, title: 'No', message: 'Never' });
  assert.deepEqual((await send('GET', path)).body.data, { title: 'No', message: 'Never' });

  // A silent fault never answers, so the request has to give up by itself, here after 100 ms.
  await control.addFault({ path, silent: true });
  const request = fetch(`${server.url}/${path}`, { headers, signal: AbortSignal.timeout(100) });
  await assert.rejects(request, { name: 'TimeoutError' });

  // With afterWork the server does the work first and then reports the failure, so the note is
  // stored although the client sees a 502.
  const fault = { method: 'POST', path: models.StockMove, status: 502, afterWork: true };
  await control.addFault(fault);
  const write = await send('POST', `ws/rest/${models.StockMove}/1`, {
    data: { version: 1, note: 'Done' },
  });
  assert.equal(write.status, 502);
  assert.equal((await control.record(models.StockMove, 1)).note, 'Done');
});

test('counts the messages that this user has not read', async () => {
  const about = [
    { fieldName: 'relatedModel', operator: '=', value: models.StockMove },
    { fieldName: 'relatedId', operator: '=', value: 1 },
  ];
  // The query names no user, so the count rests on whose login is in headers. That is why the same
  // function can be used again for tom at the end.
  const unread = async () => {
    const criteria = [...about, { fieldName: 'flags.isRead', operator: '=', value: false }];
    const query = { data: { criteria: [{ operator: 'and', criteria }] }, fields: ['id'] };
    return (await searchOf(models.MailMessage, query)).body.total;
  };
  const comment = { data: { body: 'On its way', type: 'comment', files: [] } };
  await send('POST', `ws/rest/${models.StockMove}/1/message`, comment);
  assert.equal(await unread(), 2);
  const [flag] = (await searchOf(models.MailFlags, { data: { criteria: [] }, limit: null })).body
    .data;
  // The flag's version goes along, as for other writes. Marking one of the two messages as read
  // leaves one.
  const records = [{ id: flag.id, version: flag.version, isRead: true }];
  await send('POST', `ws/rest/${models.MailFlags}/`, { records });
  assert.equal(await unread(), 1);
  headers = await logIn('tom');
  assert.equal(await unread(), 1);
});

test('lists what came in, without passwords', async () => {
  // The first request is the login from beforeEach. Its address had two slashes, but the list
  // shows one, and the password is masked.
  const requests = await control.requests();
  assert.deepEqual(requests[0], {
    method: 'POST',
    path: '/callback',
    query: '',
    body: { username: 'demo', password: '…' },
    status: 200,
  });
});

test('keeps an uploaded file and gives it back', async () => {
  // The byte 250 is not valid UTF-8 on its own, so the comparison would fail if the content were
  // treated as text on the way.
  const content = Buffer.from([0, 1, 2, 250]);
  const upload = await fetch(`${server.url}/ws/files/upload`, {
    method: 'POST',
    headers: {
      ...headers,
      'Content-Type': 'application/octet-stream',
      'X-File-Name': 'photo.jpg',
      'X-File-Type': 'image/jpeg',
      'X-File-Size': '4',
      'X-File-Offset': '0',
    },
    body: content,
  });
  const file = (await upload.json()) as any;
  assert.equal(file.fileName, 'photo.jpg');
  const path = `ws/rest/${models.MetaFile}/${file.id}/content/download`;
  const download = await fetch(`${server.url}/${path}`, { headers });
  // The strict comparison also looks at the type, so the downloaded bytes are wrapped in a Buffer
  // like the original.
  assert.deepEqual(Buffer.from(await download.arrayBuffer()), content);
});
