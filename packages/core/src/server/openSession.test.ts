import { sendHttpRequest } from '../platform/sendHttpRequest';
import { httpClient } from './httpClient';
import { noteOpenSession, perSession, SessionEnded } from './openSession';
import { SessionQueue } from './SessionQueue';
import { finishWrites, noteWrite } from './writesUnderWay';

jest.mock('../platform/sendHttpRequest');

beforeEach(() => noteOpenSession({}));

test.each([
  ['comes', async () => ({ status: 200, statusText: '', headers: {}, text: '{}' })],
  ['never comes', () => Promise.reject(new Error('Network Error'))],
])('an answer that %s after the end of its session leads nobody on', async (_, answer) => {
  jest.mocked(sendHttpRequest).mockImplementationOnce(async () => {
    await null;
    noteOpenSession({});
    return answer();
  });
  await expect(httpClient.get('/')).rejects.toBeInstanceOf(SessionEnded);
});

test('each session has its own values and its own queue', async () => {
  const getList = perSession((): number[] => []);
  const queue = new SessionQueue();
  const waiting = jest.fn();
  const list = getList();
  void queue.add(() => new Promise(() => {}));
  void queue.add(waiting);
  expect(getList()).toBe(list);

  noteOpenSession({});
  expect(getList()).not.toBe(list);
  expect(await queue.add(() => 'next')).toBe('next');
  expect(waiting).not.toHaveBeenCalled();
});

test('a task that fails keeps none behind it from its turn', async () => {
  const queue = new SessionQueue();
  await expect(queue.add(() => Promise.reject(new Error('No')))).rejects.toThrow('No');
  expect(await queue.add(() => 'next')).toBe('next');
});

test('a logout waits for what was entered, but not for ever', async () => {
  jest.useFakeTimers();
  const send = jest.fn(() => new Promise<void>(() => {}));
  const end = noteWrite(send);
  const left = jest.fn();
  void finishWrites().then(left);
  await jest.advanceTimersByTimeAsync(5_000);
  expect([send, left].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(left).toHaveBeenCalled();

  end();
  await finishWrites();
  expect(send).toHaveBeenCalledTimes(1);
});
