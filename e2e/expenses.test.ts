import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { app, choose, logIn, openAppForEachTest, openMenu, press, seen } from './support/app.ts';
import { DAY_EDGES } from './support/dayEdges.ts';

const LINE = 'com.zolvec.apps.hr.db.ExpenseLine';
const EXPENSE = 'com.zolvec.apps.hr.db.Expense';
const HR = 'Human ressources';
const [VALIDATED, REFUSED] = [3, 5];

const field = (name: string) =>
  app.page.getByLabel(name, { exact: true }).filter({ visible: true }).last();
const newest = async (model: string) => (await app.control.records(model)).at(-1)!;

async function enterMeal(amount: string) {
  await choose(field('Expense type'), 'Meal');
  await field('Total A.T.I.').fill(amount);
  await press('Save');
  await seen(`${amount} €`);
}

/** Puts lines of the list into a new report, which is then shown among the others. */
async function gather(...titles: string[]) {
  await press('Open selection mode');
  for (const title of titles) await app.page.getByText(title, { exact: true }).click();
  await press('Add');
  await Promise.all([app.page.waitForResponse(/yav.expense.$/), press('Create a new expense')]);
  const { expenseSeq } = await newest(EXPENSE);
  await seen(expenseSeq);
  return expenseSeq as string;
}

async function send(expenseSeq: string) {
  await app.page.getByText(expenseSeq, { exact: true }).click();
  await press('Send');
  await seen('Waiting validation');
  await press('Back');
}

async function changeUser(username: string) {
  await press('Menu');
  await press('User');
  await press('Log out');
  await press('Create a session');
  await logIn({ username, session: username });
  await openMenu(HR, 'Expenses');
}

for (const { place, zone, moment, today } of DAY_EDGES) {
  describe(place, () => {
    openAppForEachTest(
      async () => {
        await app.page.clock.install({ time: moment });
        await logIn({ username: 'tom' });
        await openMenu(HR, 'Expense lines');
      },
      { timezoneId: zone },
    );

    test('expenses go from the counter to the manager, and the reason of a refusal back', async () => {
      const { page, control } = app;
      await press('Take a photo');
      await press('Take photo');
      await enterMeal('14.50');
      const meal = await newest(LINE);
      assert.equal(meal.expenseDate, today);
      assert.notEqual(meal.justificationMetaFile, null);

      await press('New expense line');
      await page.getByText('Kilometric').click();
      await field('Starting city').fill('Nantes');
      await field('Arriving city').fill('Rennes');
      await field('Type').click();
      await page.getByText('One-Way').click();
      await press('Save');
      await seen('124.00 km');
      const trip = await newest(LINE);
      assert.equal(trip.expenseDate, today);

      const first = await gather('Meal', 'One-Way');
      await press('Back');
      await press('New expense line');
      await enterMeal('9.00');
      const second = await gather('Meal');
      await send(first);
      await send(second);
      await press('Back');

      await changeUser('demo');
      await page.getByText('To validate').click();
      await page.getByText(first, { exact: true }).click();
      await press('Refuse');
      await field('Reason for refusal').fill('Which customer was it?');
      await press('Ok');
      await seen('Refused');
      await press('Back');
      await page.getByText(second, { exact: true }).click();
      await press('Validate');
      await seen('Validated');
      await press('Back');
      const [refused, validated] = (await control.records(EXPENSE)).slice(-2);
      assert.deepEqual([refused.statusSelect, validated.statusSelect], [REFUSED, VALIDATED]);

      await changeUser('tom');
      await page.getByText(first, { exact: true }).click();
      await page.getByText(/Which customer was it/).waitFor();
    });
  });
}
