import assert from 'node:assert/strict';
import { randomBytes } from 'node:crypto';
import { afterEach, beforeEach, test } from 'node:test';
import { Files } from './phone/Files.ts';
import type { Drawing } from './phone/modules/svg.ts';
import { openPhone } from './phone/openPhone.ts';

const MOVE = 'com.zolvec.apps.stock.db.StockMove';
const ATTACHMENTS = {
  "Plan d'étage (été).pdf": 'application/pdf',
  'Back door [north].png': 'image/png',
};
const TEN_MINUTES_MS = 600_000;

let { phone, control, download, close }: Awaited<ReturnType<typeof openPhone>> = {} as never;

beforeEach(async () => {
  ({ phone, control, download, close } = await openPhone());
});
afterEach(() => close());

const addFileField = (name: string, widget: string, sequence: number) =>
  control.createRecord('com.zolvec.meta.db.MetaJsonField', {
    name,
    title: name,
    type: 'many-to-one',
    widget,
    targetModel: 'com.zolvec.meta.db.MetaFile',
    model: MOVE,
    modelField: 'attrs',
    isVisibleInMobileApp: true,
    sequence,
    roles: [],
  });

test('a document, a photo and a signature reach the server, every byte', async () => {
  await addFileField('photo', 'Image', 1);
  await addFileField('paper', 'Image', 2);
  await addFileField('signature', 'Drawing', 3);
  await phone.press('Deliveries');
  await phone.press('DEL00101');
  await phone.press('More actions');
  await phone.press('Custom fields');
  await phone.press('Edit');

  phone.document = { name: 'Reçu n° 7.png', type: 'image/png', content: randomBytes(50_000) };
  await phone.press('Choose a file');
  await phone.find('Recu no 7.png');

  phone.motif = randomBytes(3_000_000);
  await phone.press('Take a photo');
  await phone.press('Take photo');

  await phone.press('Sign');
  const canvas = await phone.find('Signature');
  const { width, height } = canvas.props;
  await phone.stroke(canvas, [
    { x: 1, y: 1 },
    { x: width - 1, y: height - 1 },
  ]);
  await phone.press('Confirm signature');
  await phone.press('Save');
  await phone.find('Success');

  const { photo, paper, signature } = JSON.parse((await control.record(MOVE, 1)).attrs);
  assert.deepEqual(await download(photo.id), phone.motif);
  assert.deepEqual(await download(paper.id), phone.document.content);
  const drawing: Drawing = JSON.parse(String(await download(signature.id)));
  assert.deepEqual(drawing.ink.at(-1), [drawing.width - 3, drawing.height - 3]);
  assert.deepEqual(phone.files.list(`${Files.cache}Camera`), []);
});

test('an attachment and a printed paper open in other apps, whatever their names hold', async () => {
  await phone.press('Deliveries');
  await phone.press('DEL00101');
  await phone.press('Attached files');
  for (const [name, type] of Object.entries(ATTACHMENTS)) {
    await phone.press(name);
    const opened = await phone.takeOpened();
    assert.deepEqual([opened.name, opened.type], [name, type]);
  }

  phone.back();
  await phone.press('More actions');
  await phone.press('Print');
  await phone.press('Search');
  await phone.press('Packing list');
  await phone.press('Ok');
  const paper = await phone.takeOpened();
  assert.equal(paper.name, 'Packing list.pdf');
  assert.match(String(paper.content), /^%PDF/);
});

test('a scan opens a delivery, and the back button leads out of it step by step', async () => {
  await phone.press('Deliveries');
  await phone.find('DEL00102');
  phone.scanner.scan('DEL00101');
  await phone.press('More actions');
  await phone.press('Custom fields');
  await phone.press('Edit');
  await phone.type('Remark', 'Ring twice');
  await phone.press('Courier');
  await phone.find('Own van');

  phone.back();
  await phone.findNothing('Own van');
  await phone.find('Ring twice');
  phone.back();
  await phone.find(/Current changes will be lost/);
  await phone.press('Ok');
  await phone.find('Realize');
  phone.back();
  await phone.find('DEL00102');
  phone.back();
  await phone.find('User profile');
  assert.equal(phone.isAppLeft, false);
  phone.back();
  assert.equal(phone.isAppLeft, true);
});

test('the back button asks before it closes the app over a ticket that was never saved', async () => {
  for (const name of ['Menu', 'Helpdesk', 'Create ticket']) await phone.press(name);
  await phone.type('Subject', 'Puncture');
  phone.back();
  await phone.find('User profile');
  phone.back();
  await phone.find(/Current changes will be lost/);
  await phone.find('Ticket');
  assert.equal(phone.isAppLeft, false);
  await phone.press('Ok');
  await phone.findNothing('Ticket');
  assert.equal(phone.isAppLeft, true);
});

test('a clock is right as soon as the app comes back from the background', async () => {
  await phone.press('Operations');
  await phone.press('Check and adjust');
  await phone.press('Start');
  await phone.find('Pause');
  phone.rest(TEN_MINUTES_MS);
  await phone.find(/^00:10:\d\d$/);
});

test('a contact that was saved in the phone’s own form is told as saved', async () => {
  await phone.press('Menu');
  await phone.press('CRM');
  await phone.press('Clients');
  await phone.press('Cycles Loire');
  await phone.press('Save contact');
  await phone.find(/added successfully/);
});
