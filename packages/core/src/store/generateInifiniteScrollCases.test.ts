import { configureStore, createSlice } from '@reduxjs/toolkit';
import { uncheckedText } from '../translations/TextTable';
import { createServerAction } from './createServerAction';
import { generateInifiniteScrollCases } from './generateInifiniteScrollCases';

jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: () => Promise.resolve() }));

type Search = { searchValue?: string; page?: number; pages?: number };
type Answer = (rows: unknown) => void;

const rows = (count: number, name: string) =>
  Array.from({ length: count }, (_, index) => `${name}${index}`);

/** A list whose requests wait until the test answers them, in any order. */
function setUp() {
  const answers: Answer[] = [];
  const search = createServerAction<Search>('things/search', {
    action: uncheckedText('Search'),
    responseOptions: {},
    fetchFunction: () =>
      new Promise((resolve, reject) =>
        answers.push((data) =>
          data === 'refuse'
            ? reject({ response: { status: 500 } })
            : resolve({ status: 200, data: { data } }),
        ),
      ),
  });
  const slice = createSlice({
    name: 'things',
    initialState: { loading: false, moreLoading: false, isListEnd: false, list: [] as string[] },
    reducers: {},
    extraReducers: (builder) =>
      generateInifiniteScrollCases(builder, search, {
        loading: 'loading',
        moreLoading: 'moreLoading',
        isListEnd: 'isListEnd',
        list: 'list',
      }),
  });
  const store = configureStore({ reducer: slice.reducer });
  const ask = (data: Search) => store.dispatch(search(data));
  return { ask, answers, state: store.getState };
}

test('pages follow each other until a short one', async () => {
  const { ask, answers, state } = setUp();
  const first = ask({});
  expect(state()).toMatchObject({ loading: true });
  answers[0](rows(10, 'a'));
  await first;
  expect(state()).toMatchObject({ loading: false, isListEnd: false });

  const second = ask({ page: 1 });
  expect(state()).toMatchObject({ loading: false, moreLoading: true });
  answers[1](rows(3, 'b'));
  await second;
  expect(state()).toMatchObject({ moreLoading: false, isListEnd: true });
  expect(state().list).toHaveLength(13);
});

test('a slow reply to an older search changes nothing', async () => {
  const { ask, answers, state } = setUp();
  const [old, recent] = [ask({ searchValue: 'a' }), ask({ searchValue: 'ab' })];
  answers[1](['ab']);
  await recent;
  answers[0](['a', 'ab']);
  await old;
  expect(state()).toMatchObject({ list: ['ab'], loading: false });
});

test('a late page of the old search never lands in the new list', async () => {
  const { ask, answers, state } = setUp();
  const first = ask({ searchValue: 'a' });
  answers[0](rows(10, 'a'));
  await first;
  const [more, other] = [ask({ searchValue: 'a', page: 1 }), ask({ searchValue: 'b' })];
  answers[2](['b']);
  await other;
  answers[1](['late']);
  await more;
  expect(state()).toMatchObject({ list: ['b'], moreLoading: false });
});

test('a failed refresh keeps the rows, a failed new search does not', async () => {
  const { ask, answers, state } = setUp();
  const first = ask({ searchValue: 'a' });
  answers[0](['a']);
  await first;

  const refresh = ask({ searchValue: 'a', page: 0 });
  answers[1]('refuse');
  await refresh;
  expect(state()).toMatchObject({ list: ['a'], loading: false, isListEnd: true });

  const other = ask({ searchValue: 'b' });
  answers[2]('refuse');
  await other;
  expect(state()).toMatchObject({ list: [], loading: false });
});

test.each([
  ['fewer limits', {}, true],
  ['empty ones', { searchValue: null, page: 0, statusList: [], orderVersion: 4 }, true],
  ['another text', { searchValue: 'b' }, false],
  ['another flag', { isMine: false }, false],
])('a failed read with %s', async (_, argument, isKept) => {
  const { ask, answers, state } = setUp();
  const first = ask({ searchValue: 'a', isMine: true, orderVersion: 3 } as Search);
  answers[0](['a']);
  await first;
  const reread = ask(argument as Search);
  answers[1]('refuse');
  await reread;
  expect(state()).toMatchObject({
    list: isKept ? ['a'] : [],
    failedParts: { list: 'list' },
    isListEnd: true,
  });

  const next = ask(argument as Search);
  answers[2](['b']);
  await next;
  expect(state()).toMatchObject({ list: ['b'], failedParts: { list: undefined } });
});

test('pages that are read at once end only with a part of a page', async () => {
  const { ask, answers, state } = setUp();
  for (const [count, isListEnd] of [
    [30, false],
    [20, false],
    [25, true],
  ] as const) {
    const all = ask({ page: 0, pages: 3 });
    answers.at(-1)?.(rows(count, 'a'));
    await all;
    expect(state()).toMatchObject({ isListEnd });
  }
});

test('a row that comes again unchanged stays the same object', async () => {
  const { ask, answers, state } = setUp();
  const first = ask({});
  answers[0]([{ id: 1 }, { id: 2, version: 1 }]);
  await first;
  const before = state().list;

  const refresh = ask({});
  answers[1]([{ id: 1 }, { id: 2, version: 2 }]);
  await refresh;
  expect(state().list[0]).toBe(before[0]);
  expect(state().list[1]).toEqual({ id: 2, version: 2 });
});
