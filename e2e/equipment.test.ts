import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  choose,
  logIn,
  messageGone,
  openAppForEachTest,
  openMenu,
  press,
  seen,
  stored,
} from './support/app.ts';

const EQUIPMENT = 'com.zolvec.apps.intervention.db.Equipment';
const INTERVENTION = 'com.zolvec.apps.intervention.db.Intervention';
const PICTURE = 'com.zolvec.apps.intervention.db.Picture';
const VISIT = 1;

openAppForEachTest(async () => {
  await logIn();
});

const setOffline = (isOffline: boolean) => app.page.context().setOffline(isOffline);
const searchField = (name: string) => app.page.getByPlaceholder(name, { exact: true });
const findEquipment = async (name: string) =>
  (await app.control.records(EQUIPMENT)).find((record) => record.name === name);
async function saveLinked() {
  await press('Save');
  await seen('Equipment linked to the intervention.');
  await messageGone();
}
const linkedIds = async () => (await app.control.record(INTERVENTION, VISIT)).equipmentSet;

test('a technician adds equipment to a place, duplicates it and photographs it in a cellar', async () => {
  const { page, control } = app;
  await openMenu('Intervention', 'Of the day');
  await page.getByText('INT00001').click();
  await page.getByRole('button', { name: /^Equipments/ }).click();

  await press('Create an equipment');
  await page.getByLabel('Designation').fill('Dock 5');
  await choose(searchField('Parent place'), 'Old', 'Old Port station');
  await choose(searchField('Equipment family'), 'Dock', 'Docking stations');
  await setOffline(true);
  await press('Save');
  await page.getByText(/Save equipment: it may/).waitFor();
  assert.equal(await page.getByLabel('Designation').inputValue(), 'Dock 5');
  await setOffline(false);
  await saveLinked();
  const dock = await findEquipment('Dock 5');
  assert.ok(dock?.parentEquipment);
  assert.ok((await linkedIds()).includes(dock.id));

  const card = page.getByText(dock.sequence, { exact: true });
  await card.scrollIntoViewIfNeeded();
  await button('See actions').last().click();
  await press('Duplicate');
  await page.getByLabel('Designation').fill('Dock 6');
  await saveLinked();
  await seen('Dock 6');
  const copy = await findEquipment('Dock 6');
  assert.ok((await linkedIds()).includes(copy?.id));

  await button('See actions').last().click();
  await press('Edit');
  await page.getByLabel('Code').fill('PLATE-77');
  await press('More actions');
  await page.getByText('Open pictures').click();
  const countPictures = async () => (await control.records(PICTURE)).length;
  const before = await countPictures();
  await press('Take a picture');
  await button('Take photo').waitFor();
  await setOffline(true);
  await press('Take photo');
  await page.getByText(/Could not upload the file/).waitFor();
  // The next network is some way off.
  await press('Back');
  await setOffline(false);
  await press('More actions');
  await page.getByText('Open pictures').click();
  const unsent = page.getByText(/^Try again: /);
  await unsent.click();
  await stored(countPictures, before + 1);
  await press('Take a picture');
  await press('Take photo');
  await stored(countPictures, before + 2);
  // It arrives, and the technician isn't told: his further try adds none.
  await control.addFault({ path: 'add-picture', status: 502, afterWork: true });
  await press('Take a picture');
  await press('Take photo');
  await unsent.click();
  await unsent.waitFor({ state: 'detached' });
  assert.equal(await countPictures(), before + 3);

  await press('Back');
  assert.equal(await page.getByLabel('Code').inputValue(), 'PLATE-77');
  await press('Save');
  await button('Create an equipment').waitFor();
  assert.equal((await findEquipment('Dock 6'))?.code, 'PLATE-77');
});

test('a customer park opens place by place, and says when it cannot be read', async () => {
  const { page, control } = app;
  await openMenu('Intervention', 'Customer Park');
  await choose(searchField('Customer'), 'Rochelle', 'P0005 - Ville de La Rochelle');
  await page.getByText('Old Port station').click();
  await seen('Dock 3');
  await control.addFault({ path: `${EQUIPMENT}/search`, status: 500, message: 'Out of order' });
  await page.getByText('Quay side').click();
  await seen('This could not be loaded.');
  await page.getByText('Quay side').click();
  await page.getByText('Quay side').click();
  await seen('Dock 1');
});
