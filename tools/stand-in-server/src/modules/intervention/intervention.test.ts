import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { connectToServer } from './connectToServer.ts';
import { equipmentNamed } from './equipment.ts';
import { models } from './models.ts';
import { finished, planned, started, suspended } from './statuses.ts';

let server: Awaited<ReturnType<typeof connectToServer>>;
before(async () => {
  server = await connectToServer('marie');
});
after(() => server.close());

test('the clock of an intervention counts the periods of work alone', async () => {
  const { id } = await server.control.createRecord('Intervention', { statusSelect: planned });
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
    const { version } = await server.control.record('Intervention', id);
    const body = { toStatus, version, dateTime: `2024-05-02T${time}.000` };
    assert.equal((await server.send('PUT', path, body)).codeStatus, code);
    assert.equal((await server.control.record('Intervention', id)).totalDuration, total);
  }
});

test('a copied equipment gets a number of its own, and pictures come and go', async () => {
  const path = `ws/rest/${models.Equipment}`;
  const [copy] = (await server.send('GET', `${path}/${equipmentNamed('Dock 1')}/copy`)).data;
  const [{ id, sequence, version }] = (await server.send('POST', path, { data: copy })).data;
  assert.notEqual(sequence, copy.sequence);

  const change = (way: string, pictureId: number, known: number) =>
    server.send('PUT', `ws/yav/equipment/${way}-picture/${id}`, { pictureId, version: known });
  const ofCopy = [{ fieldName: 'equipment.id', operator: '=', value: id }];
  const added = await change('add', 7001, version);
  const [picture] = await server.search(models.Picture, ofCopy);
  assert.equal(picture.pictureFile.fileName, 'Type plate.png');
  assert.equal((await change('remove', picture.id, version)).codeStatus, 409);
  await change('remove', picture.id, added.object.version);
  assert.deepEqual(await server.search(models.Picture, ofCopy), []);
});

test("zero and no count as answers, nothing doesn't", async () => {
  for (const [answerTypeSelect, field, answer] of [
    ['measure', 'measureAnswer', 0],
    ['checkbox', 'checkboxAnswer', false],
  ] as const) {
    const { id, version } = await server.control.createRecord('InterventionQuestion', {
      answerTypeSelect,
    });
    const save = (data: object) =>
      server.send('POST', `ws/rest/${models.InterventionQuestion}/${id}`, { data });
    const [answered] = (await save({ id, version, [field]: answer })).data;
    assert.equal(answered.isAnswered, true);
    const [emptied] = (await save({ id, version: answered.version, [field]: null })).data;
    assert.equal(emptied.isAnswered, false);
  }
});
