import { configureStore } from '@reduxjs/toolkit';
import { installSessionInterceptors } from '../server/sessionInterceptors';
import { createServerAction, isDone } from './createServerAction';

jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));

const { dispatch } = configureStore({ reducer: () => null });

const read = createServerAction('read', {
  fetchFunction: async (id: number) => ({ data: { data: [{ id, version: 2 }] } }),
  action: 'Base_Refresh',
});

const answerWrite = jest.fn();
const followUp = jest.fn((id: number, api: any) => api.dispatch(read(id)));
const write = createServerAction('write', {
  fetchFunction: (_: number) => answerWrite(),
  action: 'Base_Remove',
  isWrite: true,
  readAfter: followUp,
});

beforeEach(() => followUp.mockClear());

test.each([
  ['success', async () => ({ data: {} }), true],
  ['refusal', () => Promise.reject({ response: { status: 500 } }), false],
])(
  'after a %s the action completes with the record read, and the outcome of the write',
  async (_, answer, isSaved) => {
    answerWrite.mockImplementation(answer);
    const completed = await dispatch(write(7));
    expect(completed.payload).toEqual({ id: 7, version: 2 });
    expect(isDone(completed)).toBe(isSaved);
  },
);

test('a write ends with what it has changed, however late that is read', async () => {
  jest.useFakeTimers();
  answerWrite.mockResolvedValue({ data: {} });
  followUp.mockImplementationOnce(async (id, api) => {
    await new Promise((resolve) => setTimeout(resolve, 12_000));
    return api.dispatch(read(id));
  });
  const written = dispatch(write(7));
  await jest.advanceTimersByTimeAsync(12_000);
  expect((await written).payload).toEqual({ id: 7, version: 2 });
  jest.useRealTimers();
});

test('nothing follows the write of a session that has ended', async () => {
  answerWrite.mockImplementation(async () => {
    installSessionInterceptors('http://server/', 'token of the next user');
    return { data: {} };
  });
  expect(isDone(await dispatch(write(7)))).toBe(false);
  expect(followUp).not.toHaveBeenCalled();
});
