/*
 * Drives login, logout and the address test through a real store and HTTP client, with the network
 * replaced at two points: `fetch` answers the address test, and `sendHttpRequest` answers
 * everything else. Each request is noted with its token, so a test can see from the next request
 * whether a session is still in force. The state alone would not show that, as tokens are added by
 * interceptors on the client, which the stores of all tests share.
 */
import { configureStore } from '@reduxjs/toolkit';
import { modulesProvider } from '../modules/modulesProvider';
import { sendHttpRequest } from '../platform/sendHttpRequest';
import { httpClient } from '../server/httpClient';
import { noteWrite } from '../server/writesUnderWay';
import { authReducer, isUrlValid, login, logout } from './authSlice';

const SERVER = 'http://erp.example/';
/**
 * Filled by the mocked sender and emptied before each test.
 */
const sent: { url: string; token?: string }[] = [];
/**
 * Set to 500, it makes a login fail after the server has already opened the session.
 */
let infoStatus = 200;

/**
 * Functions, so that each reply is made when its request arrives. The token carries the number of
 * requests so far, the current one included: as the third request, a login gets 'token3'. Two
 * logins thus never share a token within a test.
 */
const replies: Record<string, () => object> = {
  [`${SERVER}/callback`]: () => ({
    headers: { 'x-csrf-token': `token${sent.length}`, 'set-cookie': 'JSESSIONID=abc; Path=/' },
  }),
  [`${SERVER}ws/public/app/info`]: () => ({ status: infoStatus, text: '{"user":{"id":7}}' }),
};

jest.mock('../platform/sendHttpRequest');
jest.mocked(sendHttpRequest).mockImplementation(async ({ url, headers }) => {
  // Must come before the reply is built, which counts this entry.
  sent.push({ url, token: headers['x-csrf-token'] });
  return { status: 200, statusText: 'OK', headers: {}, text: '{}', ...replies[url]?.() };
});

const connect = () => {
  const store = configureStore({ reducer: { auth: authReducer } });
  const enter = (url: string) =>
    store.dispatch(login({ url, username: 'ann', password: 'secret' }));
  return { store, enter };
};

beforeEach(() => {
  sent.length = 0;
  infoStatus = 200;
  // The server answers over HTTP alone.
  globalThis.fetch = jest.fn(
    async (url) => ({ ok: String(url).startsWith('http://') }) as Response,
  );
});

test('a login opens a session and a logout closes it', async () => {
  const { store, enter } = connect();
  // The page name is cut off and the scheme found by trying, which gives the address in SERVER.
  await enter('erp.example/login.jsp');
  expect(store.getState().auth).toMatchObject({
    logged: true,
    userId: 7,
    baseUrl: SERVER,
    jsessionId: 'JSESSIONID=abc',
  });
  await store.dispatch(logout());
  // With the session closed, the client adds neither the server address nor the token.
  await httpClient.get('/after');
  expect(store.getState().auth).toMatchObject({ logged: false, token: null, baseUrl: SERVER });
  expect(sent.at(-1)).toEqual({ url: '/after', token: undefined });
});

test('a logout that has waited too long leaves the next session alone', async () => {
  jest.useFakeTimers();
  const { store, enter } = connect();
  await enter('erp.example');
  // A write that gets no answer, so the logout has to wait for it.
  noteWrite();
  const late = store.dispatch(logout());
  // The second login happens while the logout is still waiting.
  await enter('erp.example');
  // Long enough for the logout to give up its wait.
  await jest.advanceTimersByTimeAsync(20_000);
  await late;
  jest.useRealTimers();
  expect(store.getState().auth.logged).toBe(true);
  await httpClient.get('ws/things');
  // The state could say logged in while the interceptors were gone; the token on a real request
  // proves both.
  expect(sent.at(-1)?.token).toBe(store.getState().auth.token);
});

test('the token goes to the session server alone', async () => {
  await connect().enter('erp.example');
  await httpClient.get('ws/things');
  // A full address on the session server gets the token just like a relative one.
  await httpClient.get(`${SERVER}img/logo.png`);
  await httpClient.get('https://elsewhere.example/');
  expect(sent.slice(-3).map(({ token }) => token != null)).toEqual([true, true, false]);
});

test('a second login and a failed one leave no old session in force', async () => {
  const { store, enter } = connect();
  await enter('erp.example');
  // No logout in between: the first session's token must not be sent after this.
  await enter('erp.example');
  await httpClient.get('ws/things');
  expect(sent.at(-1)?.token).toBe(store.getState().auth.token);

  // The password is accepted, but the request for the user's data fails.
  infoStatus = 500;
  await enter('erp.example');
  await httpClient.get('/after');
  expect(sent.at(-1)?.token).toBeUndefined();
  expect(store.getState().auth).toMatchObject({ logged: false, error: { url: 'erp.example' } });
});

test('an address typed with HTTPS is never tried in clear', async () => {
  const { store, enter } = connect();
  await enter('https://erp.example');
  expect(store.getState().auth.error?.message).toBe(
    'Could not fetch URL: "https://erp.example" 999',
  );
  // Not even the login request went out, so no password left the device.
  expect(sent).toEqual([]);
});

test('a module that fails at its registration keeps nobody out', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const register = jest.fn();
  const failing = () => {
    throw new Error('no dashboards');
  };
  // The failing module comes first, to show that the next one is still registered.
  modulesProvider.init([], [failing, register]);
  const { store, enter } = connect();
  await enter('erp.example');
  modulesProvider.init();

  expect(store.getState().auth.logged).toBe(true);
  expect(register).toHaveBeenCalledWith(7);
  expect(log).toHaveBeenCalledTimes(1);
});

test('an address that a firewall swallows is given up, and its late failure hides no other word', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(
    (url, options) =>
      new Promise<Response>((resolve, reject) => {
        // Any other address stays without an answer until its request is aborted, as behind a
        // firewall that drops packets.
        if (String(url).includes('alive')) resolve({ ok: true } as Response);
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const { store } = connect();
  const check = (url: string) => store.dispatch(isUrlValid({ url }));

  const first = check('dead.example');
  await jest.advanceTimersByTimeAsync(20_000);
  await first;
  expect(store.getState().auth.error?.url).toBe('dead.example');

  // Left waiting on purpose: its failure arrives after the living address has been accepted.
  const second = check('dead.example');
  await check('alive.example');
  await jest.advanceTimersByTimeAsync(20_000);
  await second;
  jest.useRealTimers();
  expect(store.getState().auth.error).toBeNull();
});
