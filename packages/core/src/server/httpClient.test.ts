import { sendHttpRequest } from '../platform/sendHttpRequest';
import { uncheckedText } from '../translations/TextTable';
import { runServerCall } from './handlerApiCall';
import { httpClient } from './httpClient';
import type { ServerReply } from './RestResponse';

jest.mock('../platform/sendHttpRequest');
const send = jest.mocked(sendHttpRequest);

const answer = (status: number, text: string) =>
  send.mockResolvedValueOnce({ status, statusText: 'Told', headers: {}, text });

test.each([
  ['ws/things', 'http://erp.example/', 'http://erp.example/ws/things'],
  ['/ws/things', 'http://erp.example/', 'http://erp.example/ws/things'],
  ['/ws/things', 'http://erp.example/app', 'http://erp.example/app/ws/things'],
  ['https://elsewhere.example/', 'http://erp.example/', 'https://elsewhere.example/'],
  ['/ws/things', undefined, '/ws/things'],
])('%s of %s is at %s', async (url, baseURL, address) => {
  const id = httpClient.interceptors.request.use((request) => ({ ...request, baseURL }));
  answer(200, '');
  await httpClient.get(url);
  httpClient.interceptors.request.eject(id);
  expect(send.mock.lastCall?.[0]).toMatchObject({ method: 'GET', url: address });
});

test('records travel as JSON, pages stay text', async () => {
  answer(200, '{"total":1}');
  expect((await httpClient.post('/a', { id: 1 })).data).toEqual({ total: 1 });
  expect(send.mock.lastCall?.[0]).toMatchObject({
    body: '{"id":1}',
    headers: { 'Content-Type': 'application/json' },
  });
  answer(200, '<html>');
  expect((await httpClient.get('/')).data).toBe('<html>');
});

test.each(['true', 'false', '"OK"', '12'])('%s is an answer too', async (text) => {
  answer(200, text);
  const { outcome, result } = await runServerCall({
    fetchFunction: () => httpClient.put('/a') as Promise<ServerReply>,
    action: uncheckedText('Save'),
  });
  expect([outcome, result]).toEqual(['done', JSON.parse(text)]);
});

test('an error status rejects with the reply, silence without one', async () => {
  answer(401, '{"codeStatus":401}');
  await expect(httpClient.get('/')).rejects.toMatchObject({
    message: expect.stringMatching(/ 401$/),
    response: { status: 401, statusText: 'Told', data: { codeStatus: 401 } },
  });
  send.mockRejectedValueOnce(new Error('Network Error'));
  await expect(httpClient.get('/')).rejects.not.toHaveProperty('response');
});

test('a failure, which gets logged, holds nothing of the session', async () => {
  const headers = { 'set-cookie': 'JSESSIONID=abc', 'x-csrf-token': 'abc' };
  send.mockResolvedValueOnce({ status: 500, statusText: '', headers, text: '' });
  const failure = await httpClient.get('/').catch((cause) => cause);
  expect(failure.response).toEqual({ status: 500, statusText: '', data: '' });
});
