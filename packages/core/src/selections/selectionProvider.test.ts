/*
 * Follows the registry from declaration to lookup, with the HTTP `get` mocked. The tests share one
 * registry and depend on their order: `beforeAll` publishes the declared lists, the second test
 * brings in a server list, and the last cases expect the values 2 and 7 that it left behind.
 */
import { httpApiProvider } from '../server/HttpApiProvider';
import { uncheckedText } from '../translations/TextTable';
import { findSelection } from './findSelection';
import { getTypes } from './getTypes';
import { initSelections, registerTypes } from './selectionProvider';
import type { TypeObject } from './TypeObject';

/**
 * `registerTypes` gives no promise to wait for. A timer callback runs after the promise callbacks
 * that are pending, so by then the mocked answers have been handled.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

const stockMove: TypeObject = {
  modelName: 'com.zolvec.apps.stock.db.StockMove',
  fields: {
    statusSelect: {
      useWebContent: true,
      content: [
        { key: 'Planned', value: 2, title: uncheckedText('Stock_Planned'), color: 'plannedColor' },
        { key: 'Draft', value: 1, title: uncheckedText('Stock_Draft') },
      ],
    },
    typeSelect: {
      content: [
        { key: 'Sell', value: 'sell', title: uncheckedText('Stock_Sell') },
        { key: 'Buy', value: 'buy', title: uncheckedText('Stock_Buy') },
      ],
    },
    isLate: {
      content: [
        { key: 'Late', value: true, title: uncheckedText('Stock_Late') },
        { key: 'InTime', value: false, title: uncheckedText('Stock_InTime') },
      ],
    },
  },
};

/**
 * The same model under its own key, so it gets a second entry beside `StockMove`.
 */
const ofSales: TypeObject = { ...stockMove, specificKey: 'Sale_StockMove' };

const values = (field: string) =>
  findSelection(getTypes(), { type: 'StockMove', field } as never)?.list.map(({ value }) => value);

const answerFields = (fields: unknown[]) =>
  jest.spyOn(httpApiProvider, 'get').mockResolvedValue({ data: { data: { fields } } });

beforeAll(() => initSelections([stockMove, ofSales]));

test('declared items serve before the server has answered', () => {
  const named = { statusSelect: { Planned: 2 } };
  expect(getTypes()).toMatchObject({ StockMove: named, Sale_StockMove: named });
  // Declared as 2, 1 but expected as 1, 2, whereas the strings below keep their declared order and
  // `false` comes before `true`.
  expect(values('statusSelect')).toEqual([1, 2]);
  expect(values('typeSelect')).toEqual(['sell', 'buy']);
  expect(values('isLate')).toEqual([false, true]);
});

test("the server's items come in its order, completed by the declared ones", async () => {
  // The values arrive as strings and out of order. The registry must hold them as numbers, sorted
  // by `order`.
  const selectionList = [
    { value: '7', title: 'On hold', order: 2 },
    { value: '2', title: 'To do', order: 1 },
  ];
  answerFields([{ name: 'statusSelect', selectionList }]);
  registerTypes();
  await settle();

  // Value 2 takes its title from the server and its key and colour from the declaration. Value 7
  // isn't declared, so it has no key. Value 1 is declared but absent from the server's list, so it
  // drops out.
  expect(getTypes().StockMove.statusSelect).toMatchObject({
    Planned: 2,
    list: [
      { key: 'Planned', value: 2, title: 'To do', color: 'plannedColor' },
      { key: undefined, value: 7, title: 'On hold' },
    ],
  });
});

test.each([
  ['the request fails', () => jest.spyOn(httpApiProvider, 'get').mockRejectedValue({})],
  ['the server no longer knows the field', () => answerFields([])],
])('what was known stays, without a redraw, when %s', async (_case, answer) => {
  // Kept to compare by identity below: `getTypes` gives the same record only while the entries
  // array hasn't been replaced.
  const known = getTypes();
  answer();
  registerTypes();
  await settle();

  expect(values('statusSelect')).toEqual([2, 7]);
  expect(getTypes()).toBe(known);
});
