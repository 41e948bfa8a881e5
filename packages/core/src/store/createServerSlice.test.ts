import { configureStore } from '@reduxjs/toolkit';
import { uncheckedText } from '../translations/TextTable';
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
  action: uncheckedText('search lines'),
  responseOptions: { isArrayResponse: true, resturnTotalWithData: true },
});
const fetchLine = createServerAction<number>('lines/fetch', {
  fetchFunction,
  action: uncheckedText('fetch line'),
});
const createLine = createServerAction<void>('lines/create', {
  fetchFunction,
  action: uncheckedText('create'),
});

const countLines = createServerAction<{ model: string; modelId: number }>('lines/count', {
  fetchFunction,
  action: uncheckedText('count lines'),
  responseOptions: { returnTotal: true },
});

const createStore = () =>
  configureStore({
    reducer: createServerSlice('lines', {
      lists: { lineList: { action: searchLines, total: 'lineCount', owner: 'moveId' } },
      records: {
        line: {
          action: fetchLine,
          loading: 'loadingLine',
          empty: {},
          shownIn: 'lineList',
        },
        createdLine: { action: createLine, loading: 'creating', emptiedBy: [createLine] },
        count: {
          action: countLines,
          empty: 0,
          failed: null,
          owner: ['model', 'modelId'],
        },
      },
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
    expect(store.getState()).toMatchObject({ lineList: [], lineCount: null });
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
        action: uncheckedText(name),
      });
    const [fetchOne, fetchOther] = [read('fetchOne'), read('fetchOther')];
    const reducer = createServerSlice('shared', {
      records: {
        record: { action: [fetchOne, fetchOther], loading: 'loadingRecord' },
      },
    });
    const store = configureStore({ reducer });

    const reads = [store.dispatch(fetchOne()), store.dispatch(fetchOther())];
    pending[1]({ status: 200, data: { data: [{ id: 2 }] } });
    await reads[1];
    pending[0]({ status: 200, data: { data: [{ id: 1 }] } });
    await reads[0];
    expect(store.getState()).toMatchObject({
      record: { id: 2 },
      loadingRecord: false,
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

  it('lets no read that was under way undo what the app has set', async () => {
    const pending: ((answer: object) => void)[] = [];
    const fetchPlace = createServerAction<number>('places/fetch', {
      fetchFunction: () => new Promise((resolve) => pending.push(resolve)),
      action: uncheckedText('fetch place'),
    });
    const slice = createServerSlice('places', {
      records: { place: { action: fetchPlace, loading: 'loadingPlace' } },
      actions: { clearPlace: () => ({ place: null }) },
    });
    const store = configureStore({ reducer: slice });

    const late = store.dispatch(fetchPlace(1));
    store.dispatch(slice.actions.clearPlace());
    pending[0]({ status: 200, data: { data: [{ id: 1 }] } });
    await late;
    expect(store.getState()).toMatchObject({ place: null, loadingPlace: false });
  });

  it('counts the writes that change a list, refused ones too', async () => {
    const slice = createServerSlice('lines', { counts: { lineWrites: [createLine, searchLines] } });
    const store = configureStore({ reducer: slice });
    answers.push({ data: [{ id: 3 }] }, null);
    await store.dispatch(createLine());
    await store.dispatch(searchLines({ moveId: 1 }));
    expect(store.getState().lineWrites).toBe(2);
  });

  it('lets one action fill several fields', async () => {
    const store = configureStore({
      reducer: createServerSlice('lines', {
        lists: { lineList: { action: searchLines } },
        records: { lastAnswer: { action: searchLines } },
      }),
    });
    answers.push({ data: [{ id: 1 }], total: 1 });
    await store.dispatch(searchLines({ moveId: 7 }));
    expect(store.getState()).toMatchObject({ lastAnswer: { total: 1 } });
  });
});
