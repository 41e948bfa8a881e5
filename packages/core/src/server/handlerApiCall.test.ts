import { showToastMessage } from '../device/showToastMessage';
import { uncheckedText } from '../translations/TextTable';
import { apiProviderConfig } from './ApiProviderConfig';
import { handlerApiCall, runServerCall } from './handlerApiCall';
import { type HttpReply, httpClient } from './httpClient';
import { installSessionInterceptors } from './sessionInterceptors';
import { traceError } from './traceError';
import { takeCutOffWrites } from './writesUnderWay';

jest.mock('../device/showToastMessage');
jest.mock('./traceError', () => ({ traceError: jest.fn(() => Promise.resolve()) }));
jest.mock('../translations/i18nProvider', () => ({
  i18nProvider: { i18n: { t: (key: string) => key } },
}));

const call = (reply: () => any, options = {}) =>
  handlerApiCall({ fetchFunction: async () => reply(), action: uncheckedText('Save'), ...options });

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
  await handlerApiCall({ fetchFunction, action: uncheckedText('Save') });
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
  // A proxy may answer in the server's place.
  await call(refuse(504), { isWrite: true });
  const told = { type: 'error', text1: 'Base_NoAnswer', text2: 'Save: Base_MayBeDone' };
  expect(jest.mocked(showToastMessage).mock.calls).toEqual(
    [1, 2, 3].map(() => [expect.objectContaining(told)]),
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
    handlerApiCall({ fetchFunction, action: uncheckedText('Read'), getState }),
  ).resolves.toBeUndefined();
});

test('tells an empty success from a failure', async () => {
  const options = { action: uncheckedText('Read'), responseOptions: { isArrayResponse: false } };
  const empty = await runServerCall({ ...options, fetchFunction: async () => ({ data: {} }) });
  const refused = await runServerCall({ ...options, fetchFunction: refuse(404) as any });
  expect([empty, refused]).toEqual([
    { outcome: 'done', result: null },
    { outcome: 'refused', result: null },
  ]);
});

test.each([
  ['a search', { responseOptions: {} }],
  ['a save', { isWrite: true }],
])('a page in answer to %s is told like a refusal', async (_, options) => {
  expect(await call(() => ({ status: 200, data: '<html>Back soon</html>' }), options)).toBeNull();
  expect(showToastMessage).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'error',
      text2: 'Base_Failed_To Save: Auth_UnreadableReply.',
    }),
  );
  expect(apiProviderConfig.getSessionExpired()).toBe(false);
});

test('an empty answer is one to a write', async () => {
  const { outcome } = await runServerCall({
    fetchFunction: async () => ({ data: '' }) as any,
    action: uncheckedText('Save'),
  });
  expect(outcome).toBe('done');
});

test('a login page in place of a reply ends the session, and the save is known to be lost', async () => {
  const page = '<html><form id="login-form"></html>';
  jest.spyOn(httpClient, 'get').mockResolvedValueOnce({ data: page } as HttpReply);
  await call(() => ({ status: 200, data: page }), { isWrite: true });
  expect(apiProviderConfig.getSessionExpired()).toBe(true);
  expect(showToastMessage).not.toHaveBeenCalled();
  expect([takeCutOffWrites(), takeCutOffWrites()]).toEqual([true, false]);
});

test.each([
  ['success', () => ({ data: {} })],
  ['refusal', refuse(500)],
  ['silence', () => Promise.reject(new Error('timeout'))],
])("the last user's write ends in %s without a word to the next user", async (_, reply) => {
  let answer = () => {};
  const late = new Promise<void>((resolve) => (answer = resolve)).then(reply);
  const write = call(() => late, { isWrite: true, responseOptions: { showToast: true } });
  installSessionInterceptors('http://server/', 'token of the next user');
  answer();
  await write;
  expect(showToastMessage).not.toHaveBeenCalled();
  expect(traceError).not.toHaveBeenCalled();
  expect(takeCutOffWrites()).toBe(false);
});

test('a lost session counts for the session that the request was of', async () => {
  let answer = () => {};
  const lateRefusal = new Promise<void>((resolve) => {
    answer = resolve;
  }).then(refuse(401));
  const call = runServerCall({
    fetchFunction: () => lateRefusal as any,
    action: uncheckedText('Fetch'),
  });
  installSessionInterceptors('http://server/', 'token of the next user');
  answer();
  expect((await call).outcome).toBe('tooLate');
  expect(apiProviderConfig.getSessionExpired()).toBe(false);
});
