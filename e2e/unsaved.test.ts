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
} from './support/app.ts';

const ENTRY = 'City bikes for La Rochelle';
const QUESTION = /Current changes will be lost/;

openAppForEachTest(() => logIn());

const asked = () => app.page.getByText(QUESTION).waitFor();
/** The answers stand in the question, which lies over buttons of the same names. */
const answer = (name: string) => button(name).last().click();

test('the way back asks before a measure is lost, and only then', async () => {
  const { page } = app;
  await openMenu('Quality', 'Control entries');
  await page.getByText(ENTRY).click();
  await page.getByText(`${ENTRY} - 3`).click();
  const field = page.getByLabel('Measure', { exact: true });
  await field.fill('200.00');
  await press('Back');
  await asked();
  await answer('Cancel');
  assert.equal(await field.inputValue(), '200.00');
  await press('Back');
  await asked();
  await answer('Ok');
  await button('Filling method').waitFor();
  await press('Back');
  await button('Menu').waitFor();
});

test('a logout names what it would take along, in whatever menu', async () => {
  const { page } = app;
  await openMenu('Helpdesk', 'Create ticket');
  await page.getByLabel('Subject').fill('Puncture');
  await openMenu('Intervention', 'Of the day');
  await page.getByText('INT00001').click();
  await page.getByRole('button', { name: /^Equipments/ }).click();
  await button('See actions').last().click();
  await press('Edit');
  await press('More actions');
  await page.getByText('Open pictures').click();
  await press('Take a picture');
  await button('Take photo').waitFor();
  await page.context().setOffline(true);
  await press('Take photo');
  const unsent = page.getByText(/^Try again: /);
  const [, picture] = (await unsent.innerText()).split(': ');
  await page.context().setOffline(false);

  await pullOutDrawer();
  await press('User');

  await press('Log out');
  await page.getByText(QUESTION).waitFor();
  await page.getByText(`Ticket\n${picture}`).waitFor();
  await answer('Ok');
  await button('Create a session').waitFor();
});
