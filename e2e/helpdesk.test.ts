import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  app,
  button,
  logIn,
  openAppForEachTest,
  openMenu,
  press,
  seen,
  stored,
} from './support/app.ts';

const TICKET = 'com.zolvec.apps.helpdesk.db.Ticket';
const [NEW, IN_PROGRESS, RESOLVED] = [1, 2, 3];
const CARGO_BIKE = 2;
const CYCLES_LOIRE = 1;
const MINUTE = 60_000;

openAppForEachTest(async () => {
  await logIn();
  await openMenu('Helpdesk', 'My tickets');
  await seen('Ticket n° T00001');
});

async function open(subject: string | RegExp) {
  await app.page.getByText(subject).click();
  // What lies below the description moves once that has its text.
  await app.page.frameLocator('iframe').locator('#editor:not(.empty)').waitFor();
}
const statusOf = async (id: number) => (await app.control.record(TICKET, id)).ticketStatus;
const shownTime = async () => {
  const text = await app.page.getByText(/^\d\d:\d\d:\d\d$/).innerText();
  const [hours, minutes, seconds] = text.split(':').map(Number);
  return ((hours * 60 + minutes) * 60 + seconds) * 1000;
};
/** What the page does when its tab is shown again. */
const returnToApp = () =>
  app.page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('an agent works on a ticket with its clock, and resolves it', async () => {
  const { page } = app;
  assert.equal(await page.getByText('Ticket n° T00003').count(), 0);
  await press('Low');
  await seen('Ticket n° T00003');

  await open(/Cargo bike/);
  await press('Start');
  await button('Pause').click();
  await seen('Paused');
  await stored(() => statusOf(CARGO_BIKE), IN_PROGRESS);

  await press('Start');
  // Its clock counts from the server's answer.
  await button('Pause').click({ trial: true });
  await page.clock.install();
  await page.clock.fastForward(10 * MINUTE);
  await returnToApp();
  const time = await shownTime();
  assert.ok(time >= 10 * MINUTE && time < 11 * MINUTE, `shown: ${time} ms`);

  await press('Finish');
  await seen('Resolved');
  await stored(() => statusOf(CARGO_BIKE), RESOLVED);
});

test('a refused press leaves clock and badge as the server has them', async () => {
  const { page, control } = app;
  await open(/Cargo bike/);
  await button('Start').waitFor();
  await control.addFault({ method: 'PUT', path: 'ws/yav/ticket', status: 500, message: 'Locked' });
  await press('Start');
  await page.getByText(/Locked/).waitFor();
  await seen('Ready');
  await seen('New');
  assert.equal(await shownTime(), 0);
  assert.equal(await statusOf(CARGO_BIKE), NEW);
});

test('a ticket for a customer who rings is written once, and kept until it is saved', async () => {
  const { page, control } = app;
  await openMenu('Helpdesk', 'Create ticket');
  const subject = page.getByLabel('Subject');
  await subject.fill('The bell is silent');
  await page.getByPlaceholder('Project', { exact: true }).fill('fleet');
  await page.getByText(/City fleet/).click();

  const creation = { method: 'PUT', path: TICKET };
  await control.addFault({ ...creation, status: 500, message: 'No more tickets' });
  await press('Save');
  await page.getByText(/No more tickets/).waitFor();
  assert.equal(await subject.inputValue(), 'The bell is silent');

  await control.addFault({ ...creation, delay: 800 });
  await press('Save');
  await button('Save').click({ force: true });
  await page.waitForFunction(
    () => document.querySelector<HTMLInputElement>('[aria-label="Subject"]')?.value === '',
  );
  const written = (await control.records(TICKET)).filter(({ subject }) => /silent/.test(subject));
  assert.equal(written.length, 1);
  assert.notEqual(written[0].customerPartner, null);
  assert.equal(written[0].ticketStatus, NEW);
});

test('a save waits for the customer whose name was just typed, and keeps a name that nobody has', async () => {
  const { page, control } = app;
  await openMenu('Helpdesk', 'Create ticket');
  await page.getByLabel('Subject').fill('A wheel squeaks');
  const customer = page.getByPlaceholder('Customer', { exact: true });
  await control.addFault({ path: '/ws/', delay: 400, times: null });
  await customer.fill('Nobody');
  await press('Save');
  await seen('Customer holds a text that is no record: choose one, or empty the field');
  await press('Ok');

  await customer.fill('Loire');
  await press('Save');
  await stored(async () => (await control.records(TICKET)).at(-1)!.subject, 'A wheel squeaks');
  assert.equal((await control.records(TICKET)).at(-1)!.customerPartner, CYCLES_LOIRE);
});
