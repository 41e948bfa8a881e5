import { configureStore } from '@reduxjs/toolkit';
import { createServerAction } from './createServerAction';
import { createServerSlice } from './createServerSlice';
import { getOwnedList } from './getOwnedList';

jest.mock('../platform/keyValueStore');

type Answer = { data?: any; total?: number } | null;

const answers: Answer[] = [];
const fetchFunction = () => {
  const answer = answers.shift();
  return answer ? Promise.resolve({ data: answer, status: 200 }) : Promise.reject({});
};

const searchLines = createServerAction<{ moveId: number; page?: number }>('lines/search', {
  fetchFunction,
  action: 'search lines',
  responseOptions: { isArrayResponse: true, resturnTotalWithData: true },
});
const fetchLine = createServerAction<number>('lines/fetch', {
  fetchFunction,
  action: 'fetch line',
});
const createLine = createServerAction<void>('lines/create', { fetchFunction, action: 'create' });

const countLines = createServerAction<{ model: string; modelId: number }>('lines/count', {
  fetchFunction,
  action: 'count lines',
  responseOptions: { returnTotal: true },
});

const createStore = () =>
  configureStore({
    reducer: createServerSlice('lines', {
      lists: [{ action: searchLines, list: 'lineList', total: 'lineCount', owner: 'moveId' }],
      records: [
        {
          action: fetchLine,
          loading: 'loadingLine',
          record: 'line',
          empty: {},
          shownIn: 'lineList',
        },
        { action: createLine, loading: 'creating', record: 'createdLine', isWriteResult: true },
        {
          action: countLines,
          record: 'count',
          empty: 0,
          failed: null,
          owner: ['model', 'modelId'],
        },
      ],
    }),
  });

const lineIds = (state: any, moveId: number) =>
  getOwnedList(state, 'lineList', moveId).map(({ id }) => id);

describe('createServerSlice', () => {
  it('starts with empty fields', () => {
    expect(createStore().getState()).toEqual({
      ...{ loading: false, moreLoading: false, isListEnd: false, lineList: [], lineCount: 0 },
      ...{ loadingLine: false, line: {}, creating: false, createdLine: null, count: 0 },
    });
  });

  it('hands out rows only to the record that they belong to', async () => {
    const store = createStore();
    answers.push({ data: [{ id: 1 }, { id: 2 }], total: 2 });
    await store.dispatch(searchLines({ moveId: 7 }));
    expect(lineIds(store.getState(), 7)).toEqual([1, 2]);
    expect(lineIds(store.getState(), 8)).toEqual([]);

    answers.push(null);
    const failingSearch = store.dispatch(searchLines({ moveId: 8 }));
    expect(store.getState()).toMatchObject({ lineList: [], lineCount: 0 });
    await failingSearch;
    expect(lineIds(store.getState(), 8)).toEqual([]);
  });

  it('forgets the count of another record, and one that could not be read', async () => {
    const store = createStore();
    answers.push({ total: 4 });
    await store.dispatch(countLines({ model: 'Move', modelId: 1 }));
    expect(store.getState().count).toBe(4);

    answers.push(null);
    const failingCount = store.dispatch(countLines({ model: 'Product', modelId: 1 }));
    expect(store.getState().count).toBe(0);
    await failingCount;
    expect(store.getState().count).toBeNull();
  });

  it('stores the read sent last and leaves no flag on, whichever actions share the field', async () => {
    const pending: ((answer: object) => void)[] = [];
    const read = (name: string) =>
      createServerAction(name, {
        fetchFunction: () => new Promise((resolve) => pending.push(resolve)),
        action: name,
      });
    const [fetchOne, fetchOther] = [read('fetchOne'), read('fetchOther')];
    const reducer = createServerSlice('shared', {
      records: [
        { action: fetchOne, loading: 'loadingOne', record: 'record' },
        { action: fetchOther, loading: 'loadingOther', record: 'record' },
      ],
    });
    const store = configureStore({ reducer });

    const reads = [store.dispatch(fetchOne()), store.dispatch(fetchOther())];
    pending[1]({ status: 200, data: { data: [{ id: 2 }] } });
    await reads[1];
    pending[0]({ status: 200, data: { data: [{ id: 1 }] } });
    await reads[0];
    expect(store.getState()).toMatchObject({
      record: { id: 2 },
      loadingOne: false,
      loadingOther: false,
    });
  });

  it('shows a record that was read again in its list too', async () => {
    const store = createStore();
    answers.push({ data: [{ id: 1 }, { id: 2 }], total: 2 }, { data: [{ id: 2, qty: 5 }] });
    await store.dispatch(searchLines({ moveId: 7 }));
    await store.dispatch(fetchLine(2));
    expect(store.getState().lineList).toEqual([{ id: 1 }, { id: 2, qty: 5 }]);
  });

  it('holds the empty value when the server has no record', async () => {
    const store = createStore();
    answers.push({ data: [] });
    await store.dispatch(fetchLine(2));
    expect(store.getState().line).toEqual({});
  });

  it('never leaves the result of an earlier write after a failed one', async () => {
    const store = createStore();
    answers.push({ data: [{ id: 3 }] }, null);
    await store.dispatch(createLine());
    expect(store.getState().createdLine).toEqual({ id: 3 });
    await store.dispatch(createLine());
    expect(store.getState()).toMatchObject({ createdLine: null, creating: false });
  });
});
