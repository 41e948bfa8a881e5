import { configureStore } from '@reduxjs/toolkit';
import { httpApiProvider } from '../server/HttpApiProvider';
import { requestBuilder } from '../server/RequestBuilder';
import { RouterProvider } from '../server/RouterProvider';
import {
  countUnreadMailMessages,
  getMessagePage,
  mailMessagesReducer,
  markAllMailMessageAsRead,
} from './mailMessagesSlice';

jest.mock('../device/showToastMessage');
jest.mock('../server/traceError', () => ({ traceError: async () => {} }));

const MODEL = 'com.app.Move';
const delivery = { model: MODEL, modelId: 1 };
const line = { model: MODEL, modelId: 2 };

const reply = (data: unknown[], total = data.length) => ({ status: 200, data: { data, total } });
const messages = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));

function createStore() {
  const store = configureStore({ reducer: { mailMessages: mailMessagesReducer } });
  return { dispatch: store.dispatch, read: () => store.getState().mailMessages };
}

let get: jest.SpyInstance;
let post: jest.SpyInstance;
beforeEach(() => {
  jest.spyOn(RouterProvider, 'get').mockResolvedValue('/ws/messages');
  get = jest.spyOn(httpApiProvider, 'get').mockResolvedValue(reply(messages(10)));
  post = jest.spyOn(httpApiProvider, 'post').mockResolvedValue(reply([], 3));
});
afterEach(() => {
  jest.restoreAllMocks();
  requestBuilder.init(10);
});

test('a full page is not the last one, whatever page size the other lists have', async () => {
  requestBuilder.init(50);
  const { dispatch, read } = createStore();
  await dispatch(getMessagePage(delivery));
  expect(read()).toMatchObject({ isListEnd: false, mailMessagesList: messages(10) });

  get.mockResolvedValue(reply(messages(4)));
  await dispatch(getMessagePage(delivery, 1));
  expect(get).toHaveBeenLastCalledWith({ url: expect.stringContaining('limit=10&offset=10') });
  expect(read().isListEnd).toBe(true);
  expect(read().mailMessagesList).toHaveLength(14);
});

test('a record never shows the messages and the count of the last one', async () => {
  const { dispatch, read } = createStore();
  await dispatch(getMessagePage(delivery));
  await dispatch(countUnreadMailMessages(delivery));
  expect(read().unreadMessages).toBe(3);

  const reads = [dispatch(getMessagePage(line)), dispatch(countUnreadMailMessages(line))];
  expect(read()).toMatchObject({ mailMessagesList: [], unreadMessages: 0 });
  await Promise.all(reads);

  post.mockRejectedValue({ response: { status: 500 } });
  await dispatch(countUnreadMailMessages(line));
  expect(read().unreadMessages).toBeNull();
});

test('marking all as read sends the unread flags, then reads count and thread again', async () => {
  const { dispatch, read } = createStore();
  await dispatch(getMessagePage(delivery));
  await dispatch(getMessagePage(delivery, 1));
  post.mockImplementation(async ({ url }) =>
    url.endsWith('MailFlags/search') ? reply([{ id: 7, version: 2, isRead: false }]) : reply([]),
  );

  await dispatch(markAllMailMessageAsRead(delivery));
  expect(post.mock.calls.map(([{ data }]) => data.records).filter(Boolean)).toEqual([
    [{ id: 7, isRead: true, version: 2 }],
  ]);
  expect(read()).toMatchObject({ unreadMessages: 0, mailMessagesList: messages(10) });
  // The list on the screen goes on counting from the pages that it had.
  await dispatch(getMessagePage(delivery, 2));
  expect(get).toHaveBeenLastCalledWith({ url: expect.stringContaining('offset=10') });

  post.mockClear();
  post.mockResolvedValue(reply([]));
  await dispatch(markAllMailMessageAsRead(delivery));
  expect(post.mock.calls.some(([{ url }]) => url.endsWith('MailFlags/'))).toBe(false);
});
