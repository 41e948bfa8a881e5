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
  scan,
  seen,
  stored,
} from './support/app.ts';

const PARTNER = 'com.zolvec.apps.base.db.Partner';
const CLAIRE = 3101;
const CLIENTS = 100;

const nameOf = (number: number) => `Client ${String(number).padStart(3, '0')}`;

openAppForEachTest(() => logIn());

async function openClients() {
  for (let number = 1; number <= CLIENTS; number += 1) {
    const name = nameOf(number);
    const names = { name, fullName: name, simpleFullName: name, partnerSeq: `C${number}` };
    await app.control.createRecord(PARTNER, { ...names, isCustomer: true, isContact: false });
  }
  await openMenu('CRM', 'Clients');
}

const row = (name: string) =>
  app.page.getByText(name, { exact: true }).filter({ visible: true }).first();

/** How far below the top of the screen a row stands; null while it can't be seen. */
const heightOf = async (name: string) => {
  const box = await row(name).boundingBox();
  return box && box.y > 0 && box.y < 844 ? Math.round(box.y) : null;
};

/** Turns the wheel from the first row on, without a rest: the rows have to keep up. */
async function scrollTo(name: string) {
  const { page } = app;
  await row(nameOf(1)).waitFor();
  await page.mouse.move(195, 500);
  const end = Date.now() + 60_000;
  while (!(await row(name).count()) && Date.now() < end) {
    const isPast = (await row(nameOf(CLIENTS)).count()) > 0;
    await page.mouse.wheel(0, isPast ? -600 : 1200);
    await page.waitForTimeout(30);
  }
  // Comes to rest first; the row above it has to be in sight, too.
  await row(name).scrollIntoViewIfNeeded();
  await row(name).evaluate((text) => text.scrollIntoView({ block: 'center' }));
}

test('a long list stays where it was: after records, after another menu, read again behind it', async () => {
  const { page, control } = app;
  await openClients();
  await scrollTo(nameOf(85));
  await control.addFault({ path: '/ws/', delay: 400, times: null });

  for (const number of [84, 85, 84]) {
    const name = nameOf(number);
    const height = await heightOf(name);
    assert.notEqual(height, null);
    await row(name).click();
    await seen(`C${number}`);
    await press('Back');
    await stored(() => heightOf(name), height);
  }

  const height = await heightOf(nameOf(85));
  await openMenu('CRM', 'Leads');
  await seen('Assigned to me');
  await openMenu('CRM', 'Clients');
  await stored(() => heightOf(nameOf(85)), height);
  const { id } = (await control.records(PARTNER)).find(({ name }) => name === nameOf(85)) ?? {};
  await control.changeRecord(PARTNER, id as number, { simpleFullName: 'Renamed client' });
  await row(nameOf(84)).click();
  await press('Back');
  await seen('Renamed client');
  await stored(() => heightOf('Renamed client'), height);

  await row(nameOf(84)).click();
  await seen('C84');
  // After a tap that ends a glide the list hears of its end when it is hidden already.
  await page
    .getByText('Renamed client')
    .first()
    .evaluate((text) => {
      for (let view = text.parentElement; view; view = view.parentElement) {
        view.dispatchEvent(new Event('scroll'));
      }
    });
  await control.changeRecord(PARTNER, id as number, { simpleFullName: 'Renamed again' });
  await press('Back');
  await seen('Renamed again');
  await row(nameOf(84)).click();
});

test('a list that can not be read after a booking keeps its rows, and says so', async () => {
  const { page, control } = app;
  const spokes = page.getByRole('link').filter({ hasText: 'Spokes 272 mm' });
  await openMenu('Manufacturing', 'Manufacturing order');
  await seen('MO00104');
  await scan('MO00101');
  await page.getByText('Consumed products').click();
  await spokes.waitFor();
  await control.addFault({ path: 'consumed-products', status: 500, times: null });
  await page.getByRole('button', { name: 'Increment quantity' }).nth(1).click();
  await page.getByText(/^This list could not be read again/).waitFor();
  await spokes.getByText('0.00 Box of 50', { exact: true }).waitFor();

  await control.clearFaults();
  await press('Try again');
  await spokes.getByText('1.00 Box of 50').waitFor();
});

test('the text of a search outlives the records that are opened from it', async () => {
  const { page } = app;
  const search = page.getByPlaceholder('Clients', { exact: true });
  await openClients();
  await search.fill('Client 01');
  for (const name of [nameOf(10), nameOf(11)]) {
    await row(nameOf(19)).waitFor();
    await row(name).click();
    await seen('Contact');
    await press('Back');
    assert.equal(await search.inputValue(), 'Client 01');
  }
});

test('whoever comes back to a record finds it as it is now, and what he has typed', async () => {
  const { page, control } = app;
  const field = (name: string) => page.getByLabel(name, { exact: true });
  const readClaire = () => control.record(PARTNER, CLAIRE);
  await control.addFault({ path: '/ws/', delay: 300, times: null });
  await openMenu('CRM', 'Contacts');
  await page.getByText('Claire Aubert').click();
  await page.getByRole('link').filter({ hasText: 'Cycles Loire' }).click();
  await press('Edit');
  await field('Phone number').fill('02 40 11 22 33');
  await press('Save');
  await button('Edit').waitFor();
  await press('Back');
  await page.getByRole('link').filter({ hasText: '02 40 11 22 33' }).waitFor();

  await press('Edit');
  await field('Mobile phone').fill('06 11 22 33 44');
  await pullOutDrawer();
  await press('Leads');
  await control.changeRecord(PARTNER, CLAIRE, { fixedPhone: '02 40 99 99 99' });
  await pullOutDrawer();
  await press('Contacts');
  await page.waitForFunction(() =>
    [...document.querySelectorAll('input')].some(({ value }) => value === '02 40 99 99 99'),
  );
  assert.equal(await field('Mobile phone').inputValue(), '06 11 22 33 44');
  await press('Save');
  await stored(async () => (await readClaire()).mobilePhone, '06 11 22 33 44');
  assert.equal((await readClaire()).fixedPhone, '02 40 99 99 99');
});

test('rows that are drawn ahead ask the server for nothing until the user comes to them', async () => {
  const { page, control } = app;
  const countAsked = async () =>
    (await control.requests()).filter(({ path }) => path.includes('/stock-product/')).length;
  await openMenu('Stock', 'Product');
  const unread = page.getByText('Calculating...');
  const isBelowScreen = async () => ((await unread.first().boundingBox())?.y ?? 0) > 844;
  await stored(isBelowScreen, true);
  const asked = await countAsked();
  assert.ok(asked < 15, `${asked} rows have asked.`);
  await unread.last().scrollIntoViewIfNeeded();
  await stored(async () => (await countAsked()) > asked, true);
});

test('rows that a search brings into sight are complete, too', async () => {
  const { page } = app;
  await openMenu('Stock', 'Product');
  // Drawn ahead, below the screen: the search moves it up.
  await seen('FLANEUR-M');
  await page.getByPlaceholder('Product').fill('bike');
  await page.getByText('GRS-100').waitFor({ state: 'detached' });
  const isUnreadInSight = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('div')].some(
        (row) => row.textContent === 'Calculating...' && row.getBoundingClientRect().top < 844,
      ),
    );
  await stored(isUnreadInSight, false);
});
