import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testSession } from '../crm/testSession.ts';
import { equipmentNamed } from './equipment.ts';
import { models } from './models.ts';
import { finished, planned, started, suspended } from './statuses.ts';

const { control, send, search } = testSession('marie');

test('the clock of an intervention counts the periods of work alone', async () => {
  const { id } = await control().createRecord('Intervention', { statusSelect: planned });
  const path = `ws/yav/intervention/status/${id}`;
  const steps: Array<[status: number, time: string, code: number, total: number]> = [
    [suspended, '08:00:00', 400, 0],
    [started, '08:00:00', 200, 0],
    [suspended, '08:01:30', 200, 90],
    [started, '09:00:00', 200, 90],
    [finished, '09:00:10', 200, 100],
    [started, '10:00:00', 400, 100],
  ];
  for (const [toStatus, time, code, total] of steps) {
    const { version } = await control().record('Intervention', id);
    const body = { toStatus, version, dateTime: `2024-05-02T${time}.000` };
    assert.equal((await send('PUT', path, body)).codeStatus, code);
    assert.equal((await control().record('Intervention', id)).totalDuration, total);
  }
});

test('a copied equipment gets a number of its own, and pictures come and go', async () => {
  const path = `ws/rest/${models.Equipment}`;
  const [copy] = (await send('GET', `${path}/${equipmentNamed('Dock 1')}/copy`)).data;
  const partner = { id: copy.partner.id };
  const data = { name: copy.name, sequence: copy.sequence, partner };
  const [{ id, sequence, version }] = (await send('POST', path, { data })).data;
  assert.notEqual(sequence, copy.sequence);

  const change = (way: string, pictureId: number, known: number) =>
    send('PUT', `ws/yav/equipment/${way}-picture/${id}`, { pictureId, version: known });
  const pictures = () => search(models.Picture, [['equipment.id', '=', id]]);
  const added = await change('add', 7001, version);
  const [picture] = await pictures();
  assert.equal(picture.pictureFile.fileName, 'Type plate.png');
  assert.equal((await change('remove', picture.id, version)).codeStatus, 409);
  await change('remove', picture.id, added.object.version);
  assert.deepEqual(await pictures(), []);
});

test("zero and no count as answers, nothing doesn't", async () => {
  for (const [answerTypeSelect, field, answer] of [
    ['measure', 'measureAnswer', 0],
    ['checkbox', 'checkboxAnswer', false],
  ] as const) {
    const { id, version } = await control().createRecord('InterventionQuestion', {
      answerTypeSelect,
    });
    const save = (data: object) =>
      send('POST', `ws/rest/${models.InterventionQuestion}/${id}`, { data });
    const [answered] = (await save({ id, version, [field]: answer })).data;
    assert.equal(answered.isAnswered, true);
    const [emptied] = (await save({ id, version: answered.version, [field]: null })).data;
    assert.equal(emptied.isAnswered, false);
  }
});
