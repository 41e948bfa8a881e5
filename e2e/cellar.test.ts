import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  pullOutDrawer,
  seen,
  stored,
} from './support/app.ts';

const QUESTION = 'com.zolvec.apps.intervention.db.InterventionQuestion';
const NOTE = 'com.zolvec.apps.intervention.db.InterventionNote';
const FILE = 'com.zolvec.meta.db.MetaFile';
const SERVICE = '**/ws/**';

openAppForEachTest(() => logIn());

const text = (content: string) =>
  app.page.getByText(content, { exact: true }).filter({ visible: true }).first();

const isSaved = () => button('Save').waitFor({ state: 'detached' });

const getAnswer = async (visit: number, question: string) =>
  (await app.control.records(QUESTION)).find(
    ({ id, title }) => Math.floor(id / 100) === visit && title === question,
  );

async function sign() {
  const canvas = app.page.getByLabel('Signature', { exact: true }).filter({ visible: true });
  await canvas.hover({ position: { x: 60, y: 180 } });
  const { mouse } = app.page;
  const box = await canvas.boundingBox();
  assert.ok(box);
  await mouse.down();
  await mouse.move(box.x + 120, box.y + 100, { steps: 5 });
  await mouse.move(box.x + 200, box.y + 180, { steps: 5 });
  await mouse.up();
}

async function photograph() {
  await press('Take a photo');
  await press('Take photo');
  await text('Choose a file').waitFor({ state: 'detached' });
}

async function openSurvey(visit: string, question: string, range: number) {
  await seen(visit);
  await press('Survey');
  for (let left = range; left > 0; left--) await press('Next');
  await text(question).click();
  await button('Save').waitFor();
}

test('a save waits for the photo that is still going out, and takes a signature along', async () => {
  let letUploadsGo = () => {};
  const isFast = new Promise<void>((resolve) => {
    letUploadsGo = resolve;
  });
  await app.page.route('**/ws/files/upload', async (route) => {
    await isFast;
    await route.continue();
  });
  await openMenu('Intervention', 'Active intervention');
  await openSurvey('INT00002', 'Photo of the type plate', 1);
  await photograph();
  await press('Save');
  await text('Waiting for: Value').waitFor();
  letUploadsGo();
  await isSaved();
  assert.ok((await getAnswer(2, 'Photo of the type plate'))?.pictureAnswer);

  await press('Next');
  await text('Signature of the client').click();
  await press('Sign');
  await sign();
  await press('Save');
  await isSaved();
  assert.ok((await getAnswer(2, 'Signature of the client'))?.signatureAnswer);
});

test('what was signed, photographed and written in a cellar is stored once, back at the light', async () => {
  const { page, control } = app;
  const countFiles = async () => (await control.records(FILE)).length;
  const filesBefore = await countFiles();
  await openMenu('Intervention', 'Active intervention');
  await openSurvey('INT00002', 'Signature of the client', 2);
  await press('Sign');
  await pullOutDrawer();
  await press('Of the day');
  await text('INT00001').click();
  await press('Start');
  await seen('Started');
  await openSurvey('INT00001', 'Photo of the type plate', 1);
  await pullOutDrawer();
  await press('Planned');
  await text('INT00003').click();
  await press('Note');
  await press('Create a note');
  await press('Type');
  await text('Advice').click();

  await page.route(SERVICE, (route) => route.abort('internetdisconnected'));
  await page.getByLabel('Description').fill('The door sticks');
  await press('Save');
  await page.getByText(/^Create .* may have been saved/).waitFor();
  const menus = [
    ['Of the day', photograph],
    ['Active intervention', sign],
  ] as const;
  for (const [menu, fill] of menus) {
    await pullOutDrawer();
    await press(menu);
    await fill();
    await press('Save');
    await press('Ok');
    await seen('Value could not be sent');
  }

  await page.unroute(SERVICE);
  await press('Save');
  await stored(async () => (await getAnswer(2, 'Signature of the client'))?.version, 2);
  await pullOutDrawer();
  await press('Of the day');
  await press('Try again');
  await stored(countFiles, filesBefore + 2);
  await press('Save');
  await stored(async () => (await getAnswer(1, 'Photo of the type plate'))?.version, 2);
  await pullOutDrawer();
  await press('Planned');
  await press('Save');
  await button('Create a note').waitFor();

  assert.ok((await getAnswer(2, 'Signature of the client'))?.signatureAnswer);
  assert.ok((await getAnswer(1, 'Photo of the type plate'))?.pictureAnswer);
  const notes = (await control.records(NOTE)).filter((note) => /sticks/.test(note.description));
  assert.equal(notes.length, 1);
  assert.equal(await countFiles(), filesBefore + 2);
});
