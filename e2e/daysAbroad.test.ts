import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { app, logIn, openAppForEachTest, openMenu, seen } from './support/app.ts';
import { DAY_EDGES } from './support/dayEdges.ts';

const VISIT = 'com.zolvec.apps.intervention.db.Intervention';
const TIMER = 'com.zolvec.apps.hr.db.TSTimer';
const ALICE = 1;

for (const { place, zone, moment } of DAY_EDGES) {
  describe(place, () => {
    openAppForEachTest(
      async () => {
        await app.page.clock.install({ time: moment });
        await logIn();
      },
      { timezoneId: zone },
    );

    test("visits and timers belong to the phone's day", async () => {
      const { page, control } = app;
      const [visit, other] = (await control.records(VISIT)).filter(
        ({ sequence }) => sequence === 'INT00001' || sequence === 'INT00003',
      );
      const soon = new Date(moment.getTime() + 10 * 60_000).toISOString();
      const dayBefore = new Date(moment.getTime() - 24 * 60 * 60_000).toISOString();
      await control.changeRecord(VISIT, visit.id, { planifStartDateTime: soon });
      await control.changeRecord(VISIT, other.id, { planifStartDateTime: dayBefore });
      for (const { id, employee } of await control.records(TIMER)) {
        if (employee === ALICE) await control.changeRecord(TIMER, id, { startDateTime: soon });
      }

      await openMenu('Intervention', 'Of the day');
      await seen(visit.sequence);
      assert.equal(await page.getByText(other.sequence, { exact: true }).count(), 0);

      await openMenu('Human ressources', 'Timers');
      await seen('No more items.');
      const day = new Intl.DateTimeFormat('en-GB', { timeZone: zone, day: 'numeric' });
      const shown = page.getByText(new RegExp(`^ ?${day.format(moment)} \\w+$`));
      const timers = (await control.records(TIMER)).filter(({ employee }) => employee === ALICE);
      assert.equal(await shown.filter({ visible: true }).count(), timers.length + 1);
    });
  });
}
