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

const PARTNER = 'com.zolvec.apps.base.db.Partner';
const EMAIL = 'EmailAddress';
const [CYCLES_LOIRE, ANGERS_A_VELO, CLAIRE] = [1, 3004, 3101];

openAppForEachTest(async () => {
  await logIn();
});

const open = (name: string) => app.page.getByText(name, { exact: true }).first().click();
const field = (name: string) => app.page.getByLabel(name, { exact: true });

test('what a client lacks is added, though the server refuses the address at first', async () => {
  const { page, control } = app;
  await control.changeRecord(PARTNER, CYCLES_LOIRE, { emailAddress: null, fixedPhone: null });
  await openMenu('CRM', 'Clients');
  await open('Cycles Loire');
  await press('Edit');
  await field('Phone number').fill('02 40 11 22 33');
  await field('Mail address').fill('shop@loire.example');

  await control.addFault({ end: EMAIL, method: 'POST', message: 'Not now' });
  await control.addFault({ path: '/ws/', delay: 300, times: null });
  await press('Save');
  await page.getByText(/Not now/).waitFor();
  assert.equal(await field('Phone number').inputValue(), '02 40 11 22 33');
  assert.equal(await field('Mail address').inputValue(), 'shop@loire.example');
  assert.equal((await control.record(PARTNER, CYCLES_LOIRE)).fixedPhone, null);

  await press('Save');
  await press('Contact');
  await seen('02 40 11 22 33');
  await seen('shop@loire.example');
});

test('a prospect is scored, and a refused score is taken back', async () => {
  const { page, control } = app;
  const score = async () => (await control.record(PARTNER, ANGERS_A_VELO)).leadScoringSelect;
  await openMenu('CRM', 'Prospects');
  await open('Angers à Vélo');
  await press('4');
  await stored(score, 4);
  // The prospect is read again, too.
  await button('2').click({ trial: true });

  await control.addFault({ end: PARTNER, method: 'POST', message: 'Locked' });
  await press('2');
  await page.getByText(/Locked/).waitFor();
  await press('5');
  await stored(score, 5);
});

test('a status chosen while the opportunity is still read is written, also when the user leaves', async () => {
  const { page, control } = app;
  const OPPORTUNITY = 'com.zolvec.apps.crm.db.Opportunity';
  const [SHOP, CLOSED_WON] = [3, 5];
  await openMenu('CRM', 'Opportunities');
  await page.getByText(/Children's bikes/).click();
  await seen('Status');
  await press('Back');
  await control.addFault({ path: `${OPPORTUNITY}/`, delay: 1000 });
  await page.getByText(/Children's bikes/).click();
  await button('New').click();
  await open('Closed won');
  await press('Back');
  await stored(async () => (await control.record(OPPORTUNITY, SHOP)).opportunityStatus, CLOSED_WON);
});

test('a contact whose saved answer got lost is saved at the next press', async () => {
  const { page, control } = app;
  await openMenu('CRM', 'Contacts');
  await open('Claire Aubert');
  await press('Edit');
  await field('Mail address').fill('claire@loire.example');
  await page.route(
    new RegExp(`/${PARTNER}$`),
    async (route) => {
      await route.fetch();
      await route.abort('timedout');
    },
    { times: 1 },
  );
  await press('Save');
  await page.getByText(/may have been saved/).waitFor();
  await field('Phone number').fill('02 40 11 22 33');
  await press('Save');
  await stored(async () => (await control.record(PARTNER, CLAIRE)).fixedPhone, '02 40 11 22 33');
});
