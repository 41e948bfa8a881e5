/*
 * Checks tours, contacts and catalog pictures through the requests a client would send, signed in
 * as marie. The tests share one session and rely on the ids and values of the sample records, so a
 * change to those rows can break them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { models } from './models.ts';
import { testSession } from './testSession.ts';

const session = testSession('marie');
const { send, search } = session;

test('a validated tour has all its visits behind it, and their events', async () => {
  const open = async () =>
    (
      await search(models.TourLine, [
        ['tour.id', '=', 1],
        ['isValidated', '=', false],
      ])
    ).length;
  // The first tour has five visits with one done, so this is 4 with the sample rows, and 3 after
  // the next request.
  const before = await open();
  await send('PUT', 'ws/yav/tour-line/validate/2');
  assert.equal(await open(), before - 1);
  const { event } = await session.control().record('TourLine', 2);
  assert.equal((await session.control().record('Event', event)).statusSelect, 2);
  assert.equal((await send('PUT', 'ws/yav/tour/validate/1')).messageStatus, 'Tournée validée');
  assert.equal(await open(), 0);
});

test('a contact that changes its company is found among the contacts of the new one', async () => {
  const [contact] = await search(models.Partner, [['name', '=', 'Aubert']]);
  const { id, version } = contact;
  // Only the id of the new company is sent; the contact started at partner 1.
  const data = { id, version, name: 'Aubert-Roy', mainPartner: { id: 2 } };
  const [saved] = (await send('POST', `ws/rest/${models.Partner}`, { data })).data;
  assert.match(saved.fullName, /Claire Aubert-Roy$/);
  // The old company is found as well, since saving a contact adds it to the new list and takes it
  // from none.
  const linked = await search(models.Partner, [['contactPartnerSet.id', '=', id]]);
  assert.deepEqual(
    linked.map((partner) => partner.id),
    [1, 2],
  );
});

test('keeps the picture that a new catalog brings as text', async () => {
  const image = Buffer.from('picture').toString('base64');
  const data = { name: 'New', catalogType: { id: 1 }, pdfFile: { id: 1 }, image };
  const [catalog] = (await send('PUT', `ws/rest/${models.Catalog}`, { data })).data;
  const path = `ws/rest/${models.Catalog}/${catalog.id}/image/download?v=1`;
  assert.equal(await (await session.fetch(path)).text(), 'picture');
});
