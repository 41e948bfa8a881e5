import type { Bench, Row } from './Bench.ts';
import { openBareRows, openDeliveries } from './journeys.ts';
import type { PageBench } from './openBrowser.ts';
import { compare } from './statistics.ts';

declare const bench: PageBench;

const TIMES = 7;

/** Each turn opens another record: one that is held already would be shown at once. */
export async function measureOpening(setting: Bench): Promise<Row[]> {
  const app = await openDeliveries(setting);
  const bare = await openBareRows(setting);
  const references = await app.page.getByText(/^DEL\d+$/).allTextContents();

  const figures = await compare(
    TIMES,
    async (turn) => {
      const reference = references[turn];
      await app.page.getByText(reference, { exact: true }).first().click();
      // Once on the row, once in the header of the record.
      const time = await app.page.evaluate((text) => bench.untilDrawn(text, 2), reference);
      await app.page.waitForTimeout(1500);
      await app.page.getByRole('button', { name: 'Back' }).last().click();
      await app.page.waitForTimeout(1500);
      return time;
    },
    async (turn) => {
      const name = `Row ${turn + 1}`;
      await bare.page.getByText(name, { exact: true }).first().click();
      const time = await bare.page.evaluate((text) => bench.untilDrawn(text), `Details of ${name}`);
      await bare.page.waitForTimeout(1000);
      await bare.page.getByLabel(/back$/i).last().click();
      await bare.page.waitForTimeout(1000);
      return time;
    },
  );
  await app.close();
  await bare.close();
  return [
    { measure: 'details from the list', ...figures, unit: 'ms', goal: 1.5, goalIsRatio: true },
  ];
}
