import { showToastMessage } from '../device/showToastMessage';
import { apiProviderConfig } from './ApiProviderConfig';
import { handlerApiCall, runServerCall } from './handlerApiCall';
import { installSessionInterceptors } from './sessionInterceptors';
import { traceError } from './traceError';

jest.mock('../device/showToastMessage', () => ({ showToastMessage: jest.fn() }));
jest.mock('./traceError', () => ({ traceError: jest.fn(() => Promise.resolve()) }));
jest.mock('../translations/i18nProvider', () => ({
  i18nProvider: { i18n: { t: (key: string) => key } },
}));

const call = (reply: () => any, options = {}) =>
  handlerApiCall({ fetchFunction: async () => reply(), action: 'Save', ...options });

const refuse = (status: number, data?: object) => () => {
  throw { response: { status, statusText: 'No', data } };
};

beforeEach(() => {
  jest.clearAllMocks();
  apiProviderConfig.setSessionExpired(false);
});

test.each([
  ['one record without options', { data: [{ id: 1 }, { id: 2 }] }, undefined, { id: 1 }],
  ['a list with options', { data: [{ id: 1 }] }, {}, [{ id: 1 }]],
  ['an object before the list', { object: { id: 3 }, data: [{ id: 1 }] }, {}, { id: 3 }],
  ['an empty list for no list', { data: 'x' }, {}, []],
  ['null for no list', { data: 'x' }, undefined, null],
  ['the total', { data: [], total: 7 }, { returnTotal: true }, 7],
  [
    'the summary',
    { data: [], total: 7, messageStatus: 'ok', codeStatus: 201 },
    { returnResponseMessage: true },
    { data: [], total: 7, message: 'ok', code: 201 },
  ],
])('gives %s', async (_, data, responseOptions, expected) => {
  expect(await call(() => ({ status: 200, data }), { responseOptions })).toEqual(expected);
  expect(showToastMessage).not.toHaveBeenCalled();
});

test('a refusal is shown and traced and gives null', async () => {
  const getState = () => ({ auth: { userId: 5 } });
  expect(await call(refuse(500, { messageStatus: 'Stock is closed' }), { getState })).toBeNull();
  expect(showToastMessage).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'error',
      text1: 'Auth_Error 500',
      text2: 'Base_Failed_To Save: Stock is closed.',
    }),
  );
  expect(traceError).toHaveBeenCalledWith(expect.objectContaining({ userId: 5 }));
});

test('a refusal without a word, as phones read an error page, is still a sentence', async () => {
  const response = { status: 502, statusText: '', data: '' };
  const fetchFunction = async () => Promise.reject({ response });
  await handlerApiCall({ fetchFunction, action: 'Save' });
  expect(showToastMessage).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Auth_Error 502', text2: 'Base_Failed_To Save.' }),
  );
  expect(traceError).toHaveBeenCalledWith(expect.objectContaining({ cause: { response } }));
});

test('a failure inside a successful reply counts as forbidden', async () => {
  const reply = { status: 200, data: { status: -1, data: { title: 'Stop', message: 'Locked' } } };
  expect(await call(() => reply)).toBeNull();
  expect(showToastMessage).toHaveBeenCalledWith(
    expect.objectContaining({
      text1: 'Auth_Error 403',
      text2: 'Base_Failed_To Save: Stop: Locked.',
    }),
  );
});

test('a lost session is reported to the session alone', async () => {
  expect(await call(refuse(500, { codeStatus: 401 }))).toBeUndefined();
  expect(apiProviderConfig.getSessionExpired()).toBe(true);
  expect(showToastMessage).not.toHaveBeenCalled();
  expect(traceError).not.toHaveBeenCalled();
});

test('a lost write is told to the user, a lost read is not', async () => {
  const lost = () => {
    throw new Error('timeout');
  };
  expect(await call(lost)).toBeUndefined();
  expect(showToastMessage).not.toHaveBeenCalled();

  await call(lost, { isWrite: true });
  await call(lost, { responseOptions: { showToast: true } });
  expect(showToastMessage).toHaveBeenCalledTimes(2);
  expect(showToastMessage).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'error', text2: 'Base_Failed_To Save: Base_NoConnection.' }),
  );
});

test.each([
  [
    'throws at once',
    () => {
      throw new Error('x');
    },
  ],
  ['gives nothing', () => null],
])('never rejects when the fetch function %s', async (_, fetchFunction) => {
  const getState = () => {
    throw new Error('no state');
  };
  await expect(
    handlerApiCall({ fetchFunction, action: 'Read', getState }),
  ).resolves.toBeUndefined();
});

test('tells an empty success from a failure', async () => {
  const options = { action: 'Read', responseOptions: { isArrayResponse: false } };
  const empty = await runServerCall({ ...options, fetchFunction: async () => ({ data: {} }) });
  const refused = await runServerCall({ ...options, fetchFunction: refuse(404) as any });
  expect([empty, refused]).toEqual([
    { outcome: 'done', result: null },
    { outcome: 'refused', result: null },
  ]);
});

test('a lost session counts for the session that the request was of', async () => {
  let answer = () => {};
  const lateRefusal = new Promise<void>((resolve) => {
    answer = resolve;
  }).then(refuse(401));
  const call = runServerCall({ fetchFunction: () => lateRefusal as any, action: 'Fetch' });
  installSessionInterceptors('http://server/', 'token of the next user');
  answer();
  expect((await call).outcome).toBe('noAnswer');
  expect(apiProviderConfig.getSessionExpired()).toBe(false);
});
