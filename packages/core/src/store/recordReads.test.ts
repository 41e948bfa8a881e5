import { configureStore } from '@reduxjs/toolkit';
import { registerModelApi } from '../server/modelApiProvider';
import { uncheckedText } from '../translations/TextTable';
import { createRecordFetch } from './createRecordFetch';
import { createRecordSearch } from './createRecordSearch';
import { createServerSlice } from './createServerSlice';
import { getOwnedList } from './getOwnedList';

const action = uncheckedText('read');
const line = { model: 'db.Line', fieldKey: 'line', action };

const searchLines = createRecordSearch<{ id: number }, { orderId?: number }>('lines/search', {
  ...line,
  owner: { orderId: 'order.id' },
});
const searchKinds = createRecordSearch('lines/kinds', { ...line, isWhole: true });
const fetchLine = createRecordFetch('lines/fetch', { ...line, idName: 'lineId' });

const createStore = () =>
  configureStore({
    reducer: createServerSlice('lines', {
      lists: { lineList: { action: searchLines }, kindList: { action: searchKinds } },
      records: { line: { action: fetchLine, shownIn: 'kindList' } },
    }),
  });

const search = jest.fn(async (_: any) => ({ data: { data: [{ id: 1 }, { id: 2 }] } }));
const fetch = jest.fn(async ({ id }: any) => ({ data: { data: [{ id, version: 2 }] } }));

beforeEach(() => {
  search.mockClear();
  fetch.mockClear();
  registerModelApi({ search, fetch } as any);
});

test('what belongs to a record is asked for by its id, and never without one', async () => {
  const { dispatch, getState } = createStore();
  await dispatch(searchLines({ orderId: 7, page: 1 }));
  expect(search.mock.lastCall![0].query).toMatchObject({
    data: { criteria: [{ criteria: [{ fieldName: 'order.id', operator: '=', value: 7 }, {}] }] },
    offset: 10,
  });
  expect(getOwnedList(getState(), 'lineList', 7)).toHaveLength(2);

  await dispatch(searchLines({}));
  expect(search).toHaveBeenCalledTimes(1);
  expect(getState().lineList).toEqual([]);
});

test('a whole list comes in one answer, and shows a record that was written first', async () => {
  const { dispatch, getState } = createStore();
  await dispatch(searchKinds({}));
  expect(search.mock.lastCall![0].query).toMatchObject({ limit: null, sortBy: ['id'] });

  const ids = () => getState().kindList.map(({ id }) => id);
  await dispatch(fetchLine({ lineId: 3 }));
  expect(ids()).toEqual([1, 2]);
  await dispatch(fetchLine({ lineId: 3, isWritten: true }));
  expect(ids()).toEqual([3, 1, 2]);

  await dispatch(fetchLine({ lineId: null }));
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(getState().line).toBeNull();
});

test('where what was looked at last stands first, reading is enough', async () => {
  const records = {
    line: { action: fetchLine, shownIn: 'kindList', comesFirst: true },
  } as const;
  const { dispatch, getState } = configureStore({
    reducer: createServerSlice('lines', { lists: { kindList: { action: searchKinds } }, records }),
  });
  await dispatch(searchKinds({}));
  await dispatch(fetchLine({ lineId: 2 }));
  expect(getState().kindList).toEqual([{ id: 2, version: 2 }, { id: 1 }]);
});

test('a search that can match nothing is not sent, one with a total gives it beside the rows', async () => {
  const searchReports = createRecordSearch<{ id: number }, { ids: number[] }>('lines/reports', {
    ...line,
    hasTotal: true,
    getCriteria: ({ ids }) =>
      ids.length > 0 ? [{ fieldName: 'id', operator: 'in', value: ids }] : null,
  });
  const table = { lists: { reports: { action: searchReports, total: 'reportCount' } } } as const;
  const { dispatch, getState } = configureStore({ reducer: createServerSlice('lines', table) });

  search.mockResolvedValueOnce({ data: { data: [{ id: 1 }], total: 12 } } as any);
  await dispatch(searchReports({ ids: [1] }));
  expect(getState()).toMatchObject({ reports: [{ id: 1 }], reportCount: 12 });

  await dispatch(searchReports({ ids: [] }));
  expect(search).toHaveBeenCalledTimes(1);
  expect(getState()).toMatchObject({ reports: [], reportCount: 0 });
});
