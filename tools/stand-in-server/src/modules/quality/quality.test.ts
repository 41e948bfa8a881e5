/*
 * Judges the three lines of one sample in turn and checks how the sample and the progress counts
 * react. The steps build on each other, so their order matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { testSession } from '../crm/testSession.ts';
import { models } from './models.ts';
import { compliant, notCompliant, notControlled } from './results.ts';

const { control, send, search } = testSession('marie');

test('judges the saved findings of a line, and the sample and the progress follow', async () => {
  // Entry 2 checks two wheels against three plan lines and starts without findings.
  const draft = 2;
  const [first, ...others] = await search(models.ControlEntryPlanLine, [
    ['controlEntrySample.controlEntry.id', '=', draft],
  ]);
  const sampleId = first.controlEntrySample.id;

  // Saves the findings first, because the action judges what is stored and not what it is sent.
  async function judge({ id }: { id: number }, findings: object): Promise<number> {
    const path = `ws/rest/${models.ControlEntryPlanLine}`;
    // Read afresh, since the first line is judged twice and its version may have moved on.
    const { version } = await control().record('ControlEntryPlanLine', id);
    const data = { id, version, entryAttrs: JSON.stringify(findings) };
    const [context] = (await send('POST', path, { data })).data;
    await send('POST', 'ws/action', {
      action: 'action-quality-control-entry-line-method-control-conformity',
      data: { context: { ...context, _model: models.ControlEntryPlanLine } },
      model: models.ControlEntryPlanLine,
    });
    return (await control().record('ControlEntryPlanLine', id)).resultSelect;
  }
  const sampleResult = async () =>
    (await control().record('ControlEntrySample', sampleId)).resultSelect;

  assert.equal(await judge(first, { measure: '' }), notControlled);
  // Just below the minimum of 90, and sent as text.
  assert.equal(await judge(first, { measure: '89.9' }), notCompliant);
  // Zero is a finding and equals the minimum of 0, so the limit itself is allowed.
  assert.equal(await judge(others[0], { measure: 0 }), compliant);
  // One line is still open, which outweighs the one that failed.
  assert.equal(await sampleResult(), notControlled);
  assert.equal(await judge(others[1], { look: 'good' }), compliant);
  assert.equal(await sampleResult(), notCompliant);

  const progress = (of: object) =>
    send('POST', 'ws/yav/controlentry/progressValues', { controlEntryId: draft, ...of });
  // The second sample is untouched, so no characteristic is complete, and without a
  // characteristicId the last count is 0.
  assert.deepEqual(await progress({ sampleId }), {
    sampleCompletelyControlled: 1,
    characteristicCompletelyControlled: 0,
    characteristicControlledOnSample: 3,
    sampleControlledOnCharacteristic: 0,
  });
  const characteristicId = first.controlPlanLine.id;
  assert.equal((await progress({ characteristicId })).sampleControlledOnCharacteristic, 1);
});
