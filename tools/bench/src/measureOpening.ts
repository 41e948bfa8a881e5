/*
 * Times how long a record takes to open from the list, in the app and in the bare app. Both pages
 * stay open through all turns, so each turn has to end back on its list, where the next one looks
 * for its row.
 */
import type { Bench, Row } from './Bench.ts';
import { openBareRows, openDeliveries, timePress } from './journeys.ts';
import { compare } from './statistics.ts';

const TIMES = 7;

/** Each turn opens another record: one that is held already would be shown at once. */
export async function measureOpening(bench: Bench): Promise<Row[]> {
  const app = await openDeliveries(bench);
  const bare = await openBareRows(bench);
  // Read once, before any record is opened: only the references drawn at this moment can be used.
  const references = await app.page.getByText(/^DEL\d+$/).allTextContents();

  const figures = await compare(
    TIMES,
    async (turn) => {
      const reference = references[turn];
      const row = app.page.getByText(reference, { exact: true }).first();
      // Once on the row, once in the header of the record.
      const time = await timePress(app.page, row, reference, 2);
      // The pauses and the way back come after the time is taken and do not count in it.
      await app.page.waitForTimeout(1500);
      await app.page.getByRole('button', { name: 'Back' }).last().click();
      await app.page.waitForTimeout(1500);
      return time;
    },
    async (turn) => {
      const name = `Row ${turn + 1}`;
      // Without `exact`, `Row 1` would also match `Row 10`.
      const row = bare.page.getByText(name, { exact: true }).first();
      const time = await timePress(bare.page, row, `Details of ${name}`);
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
