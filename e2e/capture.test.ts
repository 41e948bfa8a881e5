import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';
import { app, logIn, openAppForEachTest, openMenu, press, scan, seen } from './support/app.ts';

const MOVE = 'com.zolvec.apps.stock.db.StockMove';
const FILE = 'com.zolvec.meta.db.MetaFile';
const JPEG_START = 'ffd8ff';

openAppForEachTest();

test('a photo of a scanned delivery reaches the server and comes back byte for byte', async () => {
  const { page, control } = app;
  await control.createRecord('com.zolvec.meta.db.MetaJsonField', {
    name: 'damage',
    title: 'Damage',
    type: 'many-to-one',
    widget: 'Image',
    targetModel: FILE,
    model: MOVE,
    modelField: 'attrs',
    isVisibleInMobileApp: true,
    sequence: 1,
    roles: [],
  });
  await logIn();
  await openMenu('Stock', 'Customer delivery');
  await seen('DEL00102');
  await scan('DEL00102');
  await press('Custom fields');
  await press('Edit');

  await control.addFault({ path: '/ws/files/upload', method: 'POST', status: 500 });
  await press('Take a photo');
  await press('Take photo');
  await page.getByText(/^Could not upload the file\./).waitFor();

  const upload = page.waitForRequest(/ws\/files\/upload/);
  await press('Try again');
  const photo = (await upload).postDataBuffer();
  assert.equal(photo?.toString('hex', 0, 3), JPEG_START);

  const download = page.waitForEvent('download');
  await press('Open file');
  assert.deepEqual(await readFile(await (await download).path()), photo);

  await press('Save');
  await seen('Success');
  const { damage } = JSON.parse((await control.record(MOVE, 2)).attrs);
  assert.equal((await control.record(FILE, damage.id)).fileSize, photo?.length);
});
