import { getNetInfo } from '../server/getNetInfo';
import { getTokenInfo } from '../server/getTokenInfo';
import { httpClient } from '../server/httpClient';

const LOGIN_PAGE = '<html><form id="login-form" action="callback"></html>';

const failure = (status: number) => ({ response: { status } });

test.each([
  ['the server names a user', [{ data: { user: { id: 1 } } }], true],
  ['the server names nobody', [{ data: {} }], false],
  ['a proxy answers with its page', [{ data: '<html>Back soon</html>' }], true],
  ['there is a login page', [{ data: LOGIN_PAGE }], false],
  ['the server refuses', [failure(401)], false],
  ['the server has another trouble', [failure(500)], true],
  ['there is no reply', [new Error('offline')], true],
  ['an older server shows its login form', [failure(404), { data: LOGIN_PAGE }], false],
  ['an older server shows its start page', [failure(404), { data: '<html></html>' }], true],
  ['an older server refuses its start page', [failure(404), failure(401)], false],
])('the session check when %s', async (_case, replies, isTokenValid) => {
  const get = jest.spyOn(httpClient, 'get');
  for (const reply of replies) {
    if ('data' in reply)
      get.mockResolvedValueOnce({ status: 200, statusText: '', headers: {}, ...reply });
    else get.mockRejectedValueOnce(reply);
  }
  expect(await getTokenInfo()).toEqual({ isTokenValid });
  expect(get).toHaveBeenCalledTimes(replies.length);
  get.mockRestore();
});

test.each([
  ['200', async () => ({ status: 200 }), true],
  ['204', async () => ({ status: 204 }), false],
  ['nothing', () => Promise.reject(new Error('offline')), false],
])('the probe answered with %s', async (_case, answer, isConnected) => {
  globalThis.fetch = jest.fn(answer) as any;
  expect(await getNetInfo()).toEqual({ isConnected });
});
