/*
 * Runs the details screen of a supplier arrival against a fake server to test its line preview.
 * The tests cover opening the only line by searching, ignoring a late locker during a search, and
 * splitting two short lines in turn.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { SupplierArrivalDetailsScreen } from '../supplierArrivals/SupplierArrivalDetailsScreen';

const arrival = { id: 1, version: 1, statusSelect: 2, toStockLocation: { id: 3 } };
const line = { id: 5, version: 1, qty: '4.00', product: { id: 7, fullName: '[OIL] Oil' } };

type Answers = Record<string, (request: { body: any }) => unknown>;

/**
 * The given answers are spread last, so a test can replace the arrival's own. Returns only once
 * the line's product is on screen, so a search starts with the lines loaded.
 */
async function openArrival(answers: Answers) {
  const app = await renderInApp(
    <SupplierArrivalDetailsScreen route={{ params: { supplierArrivalId: 1 } }} />,
    {
      modules: [StockModule],
      server: { 'POST StockMove/1/fetch': () => found(arrival), ...answers },
    },
  );
  await screen.findByText('[OIL] Oil');
  return app;
}

const search = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Search for a line'), text);

test('the only line of a move opens when it is searched', async () => {
  const { getRoute } = await openArrival({
    'POST StockMoveLine/search': () =>
      new Promise((resolve) => setTimeout(resolve, 50, found(line))),
  });
  await search('OIL');
  // Waits 100 ms because the search answers after 50 ms.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(getRoute()).toMatchObject({ name: 'SupplierArrivalLineDetailScreen' });
});

test('a line whose locker arrives is no answer to the search under way', async () => {
  let answerLocker = () => {};
  // The search for BELL never gets an answer; other searches return the line.
  const { getRoute } = await openArrival({
    'POST StockMoveLine/search': ({ body }) =>
      JSON.stringify(body).includes('BELL') ? new Promise(() => {}) : found(line),
    'POST StockLocationLine/search': () =>
      new Promise((resolve) => {
        answerLocker = () => resolve(found({ id: 8, rack: 'A-01' }));
      }),
  });
  await search('BELL');
  // The locker changes the displayed line while BELL is still pending, which must not count as a
  // find.
  await act(async () => answerLocker());
  await screen.findByText('A-01');
  expect(getRoute()?.name).not.toBe('SupplierArrivalLineDetailScreen');
});

test('one short line after the other can be split', async () => {
  // Both lines have 3 of 4 done, so both can be split.
  const short = [5, 6].map((id) => ({ ...line, id, realQty: '3.00' }));
  const { requests } = await openArrival({
    'POST StockMoveLine/search': () => found(...short),
    'PUT stock-move-line/split/5': () => {
      short[0] = { ...short[0], version: 2, qty: '3.00' };
      return { codeStatus: 200 };
    },
  });
  // Waits for an enabled button, since it may be disabled while the previous split is being
  // written.
  const splitNext = async () =>
    userEvent.press(await screen.findByRole('button', { name: 'Split', disabled: false }));
  await splitNext();
  await splitNext();
  const splits = requests.filter(({ url }) => url.includes('split'));
  // The last part of the URL is the line's id.
  expect(splits.map(({ url }) => url.split('/').at(-1))).toEqual(['5', '6']);
});
