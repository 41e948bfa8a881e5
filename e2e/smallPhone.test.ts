import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { app, button, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';

openAppForEachTest(() => logIn(), { viewport: { width: 360, height: 640 } });

test('a tap that closes a list opens nothing that lies below it', async () => {
  const { page } = app;
  await press('Clear');
  await page.getByPlaceholder('Stock location').click();
  await seen('Workshop');
  await button('Deliveries').tap();
  await page.getByText('Workshop').waitFor({ state: 'detached' });
  await button('Deliveries').tap();
  await seen('DEL00101');
});

test('the tools of a form cover none of its fields, from its first to its last', async () => {
  const { page } = app;
  await openMenu('Helpdesk', 'Create ticket');
  const save = await button('Save').boundingBox();
  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().waitFor();
  for (const field of await fields.all()) {
    await field.scrollIntoViewIfNeeded();
    const place = await field.boundingBox();
    assert.ok(place!.y + place!.height <= save!.y, 'A field lies under the tools.');
  }
});

/** Waits until the place ends above the buttons at the foot of the screen. */
async function endsAbove(foot: string, place: Locator) {
  const buttons = await button(foot).boundingBox();
  await app.page.waitForFunction(
    ([element, end]) => (element as Element).getBoundingClientRect().bottom <= Number(end),
    [await place.elementHandle(), buttons!.y] as const,
  );
}

test('what opens below a field of a form comes into sight by itself', async () => {
  await openMenu('CRM', 'Opportunities');
  await press('New opportunity');
  await press('__/__/____');
  await endsAbove('Save', button('Confirm'));
});

test('a folded card that is opened at the foot comes into sight, too', async () => {
  await openMenu('Sales', 'Sale orders');
  await app.page.getByText('SO0041').click();
  await press('General');
  await endsAbove('Check customer delivery', app.page.getByText('Delivered partner'));
});

test('a screen that is first opened without a network is loaded once there is one', async () => {
  const { page } = app;
  await press('Menu');
  await press('Sales');
  await page.context().setOffline(true);
  await press('Catalog');
  await page.getByText(/^This screen could not be loaded/).waitFor();
  await page.context().setOffline(false);
  await press('Try again');
  await seen('Brass bell');
});

test('what a refused press was for can be pressed again at once, under its message', async () => {
  const { page, control } = app;
  const refuse = async (name: string, path: string) => {
    const message = `${name} is closed`;
    await control.addFault({ path, method: 'PUT', status: 500, message });
    await button(name).tap();
    await page.getByText(message).filter({ visible: true }).first().waitFor();
    await button(name).tap({ timeout: 1500 });
  };

  await openMenu('Stock', 'Customer delivery');
  await page.getByText('DEL00103').click();
  await refuse('Realize', '/stock-move/');
  await seen('Success');

  await openMenu('Human ressources', 'Timers');
  await press('Declare');
  await press('Timesheet to link');
  await page.getByRole('button', { name: / - / }).click();
  await page.getByRole('checkbox', { name: 'Select all' }).click();
  await refuse('Confirm', '/timesheet');
  await page.getByText('Select timers').waitFor({ state: 'detached' });

  await press('Back');
  await openMenu('Helpdesk', 'Create ticket');
  await page.getByRole('textbox').filter({ visible: true }).first().fill('Broken');
  await refuse('Save', 'Ticket');
  await seen('Success');
});
