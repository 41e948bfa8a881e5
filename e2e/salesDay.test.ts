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

const [LEAD, OPPORTUNITY, TOUR_LINE] = ['Lead', 'Opportunity', 'TourLine'].map(
  (name) => `com.zolvec.apps.crm.db.${name}`,
);
const QUALIFIED = 2;

openAppForEachTest(async () => {
  await logIn();
});

const open = (text: string | RegExp) => app.page.getByText(text).first().click();
const field = (name: string) => app.page.getByLabel(name, { exact: true });

test("a sales rep looks at the day's events and makes the visits of the tour", async () => {
  const { page, control } = app;
  await openMenu('CRM', 'Events');
  await open('Touring bikes for spring');
  await seen('Claire Aubert');
  await press('Back');

  await openMenu('CRM', 'Tours');
  await open('Nantes and the coast');
  await seen('5 scheduled visits');
  await page.context().route(/maps.dir/, (route) => route.fulfill({ body: 'A map' }));
  const [map] = await Promise.all([page.waitForEvent('popup'), press('Directions')]);
  await map.waitForURL(/Camping%20Les%20Pins/);
  await map.close();

  // The first visit is made and the second has its event.
  await button('See actions').nth(1).click();
  await button('Add event').last().click();
  await press('Create event');
  await field('Subject').fill('Hire fleet');
  await control.addFault({ path: '/ws/', delay: 300, times: null });
  await Promise.all([page.waitForResponse(/TourLine$/), press('Save')]);
  const [, , visit] = (await control.records(TOUR_LINE)).filter(({ tour }) => tour === 1);
  assert.notEqual(visit.event, null);

  await press('Planned');
  await seen('4 scheduled visits');
  await button('See actions').first().click();
  await press('Validate tour step');
  await seen('3 scheduled visits');
});

test('a lead is created and scored, and an opportunity moves on', async () => {
  const { page, control } = app;
  await openMenu('CRM', 'Leads');
  await press('New lead');
  await field('Name').fill('Zeller');
  await control.addFault({ method: 'PUT', path: LEAD, status: -1, message: 'No more leads' });
  await press('Save');
  await page.getByText(/No more leads/).waitFor();
  assert.equal(await field('Name').inputValue(), 'Zeller');
  await press('Save');
  await open('Zeller');
  await press('4');
  const findLead = async () => (await control.records(LEAD)).find(({ name }) => name === 'Zeller');
  await stored(async () => (await findLead())?.leadScoringSelect, 4);
  await press('Back');

  await openMenu('CRM', 'Opportunities');
  await open('OPP0003');
  const choose = async (status: string) => {
    await button('New').click();
    await page.getByText(status, { exact: true }).last().click();
  };
  await button('New').waitFor();
  await control.addFault({ method: 'POST', end: OPPORTUNITY, status: -1, message: 'Locked' });
  await choose('Qualified');
  await page.getByText(/Locked/).waitFor();
  await choose('Qualified');
  await button('Qualified').waitFor();
  await stored(async () => (await control.record(OPPORTUNITY, 3)).opportunityStatus, QUALIFIED);
});

test("a catalog's file is opened", async () => {
  await openMenu('CRM', 'Catalogs');
  const [file] = await Promise.all([app.page.waitForEvent('download'), open('Frames to order')]);
  assert.equal(file.suggestedFilename(), 'Frames to order.pdf');
});
