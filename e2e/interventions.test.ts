import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  logIn,
  messageGone,
  openAppForEachTest,
  openMenu,
  press,
  seen,
} from './support/app.ts';

const VISIT = 'com.zolvec.apps.intervention.db.Intervention';
const QUESTION = 'com.zolvec.apps.intervention.db.InterventionQuestion';
const NOTE = 'com.zolvec.apps.intervention.db.InterventionNote';
const [STARTED, SUSPENDED, FINISHED] = [30, 40, 50];
const [DOCKS, TRUING_MACHINE] = [1, 2];

openAppForEachTest(() => logIn());

const text = (content: string) =>
  app.page.getByText(content, { exact: true }).filter({ visible: true }).first();

const statusOf = async (id: number) => (await app.control.record(VISIT, id)).statusSelect;

async function answer(question: string, fill: () => Promise<unknown>) {
  await text(question).click();
  await button('Save').waitFor();
  await fill();
  await press('Save');
  await button('Save').waitFor({ state: 'detached' });
}

async function choose(field: string, value: string) {
  await press(field);
  await text(value).click();
}

async function photograph() {
  await press('Take a photo');
  await press('Take photo');
  await app.page
    .getByText(/\.jpe?g$/)
    .first()
    .waitFor();
}

async function getAnswers(visit: number) {
  const questions = await app.control.records(QUESTION);
  const ofVisit = questions.filter(({ id }) => Math.floor(id / 100) === visit);
  return Object.fromEntries(ofVisit.map((question) => [question.title, question]));
}

test('a technician finds his way, answers the survey, leaves a note and goes for lunch', async () => {
  const { page, control } = app;
  await openMenu('Intervention', 'Of the day');
  await text('INT00001').click();
  await text('Contact').click();
  await page
    .getByText(/place de la Mairie/)
    .filter({ visible: true })
    .first()
    .waitFor();
  assert.equal(await button('Survey').isDisabled(), true);
  await press('Start');
  await seen('Started');

  await messageGone();
  await press('Survey');
  const asked = 'Where do you come from?';
  await answer(asked, () => choose(asked, 'Office'));
  await answer('Is the place safe?', () =>
    page.getByRole('checkbox', { name: 'Power is off, the area is marked' }).click(),
  );
  await press('Next');
  const state = 'General state';
  await text(state).waitFor();
  assert.equal(await text('What has to be exchanged?').isVisible(), false);
  await answer(state, () => choose(state, 'Worn'));
  await answer('What has to be exchanged?', () =>
    page.getByRole('textbox').last().fill('A spring'),
  );
  await answer('Temperature inside', () => page.getByLabel(/^Desired unit/).fill('-18'));
  await answer('Photo of the type plate', photograph);

  const answers = await getAnswers(DOCKS);
  assert.equal(answers[asked].advancedMonitoringAnswer, 'office');
  assert.equal(answers['Is the place safe?'].checkboxAnswer, true);
  assert.equal(answers['What has to be exchanged?'].textAnswer, 'A spring');
  assert.equal(answers['Temperature inside'].measureAnswer, -18);
  assert.notEqual(answers['Photo of the type plate'].pictureAnswer, null);

  await press('Note');
  await press('Create a note');
  await choose('Type', 'Document');
  await photograph();
  await press('Save');
  await button('Create a note').waitFor();
  const note = (await control.records(NOTE)).at(-1);
  assert.equal(note?.partner, 5);
  assert.notEqual(note?.metaFile, null);

  await press('General informations');
  for (const [name, status] of [
    ['Pause', SUSPENDED],
    ['Start', STARTED],
    ['Finish', FINISHED],
  ] as const) {
    await press(name);
    await seen({ Pause: 'Suspended', Start: 'Started', Finish: 'Finished' }[name]);
    assert.equal(await statusOf(DOCKS), status);
  }
});

test('without a network nothing typed is lost, and no work is denied', async () => {
  const { page, control } = app;
  const service = '**/ws/**';
  await openMenu('Intervention', 'Of the day');
  await text('INT00001').waitFor();
  await page.route(service, (route) => route.abort('internetdisconnected'));
  await openMenu('Intervention', 'Active intervention');
  await seen('This could not be loaded.');
  assert.equal(await page.getByText('No active intervention').count(), 0);

  await page.unroute(service);
  await press('Try again');
  await press('Note');
  await press('Create a note');
  await choose('Type', 'Advice');
  const description = page.getByLabel('Description');
  await description.fill('The door sticks');

  await page.route(service, (route) => route.abort('internetdisconnected'));
  await press('Save');
  await page.getByText(/^Create .* may have been saved/).waitFor();
  assert.equal(await description.inputValue(), 'The door sticks');
  await page.unroute(service);
  await press('Save');
  await button('Create a note').waitFor();
  const notes = (await control.records(NOTE)).filter(({ description }) =>
    /sticks/.test(description),
  );
  assert.equal(notes.length, 1);

  await press('General informations');
  await page.route(service, (route) => route.abort('internetdisconnected'));
  await press('Pause');
  await seen('In progress');
  assert.equal(await statusOf(TRUING_MACHINE), STARTED);
});
