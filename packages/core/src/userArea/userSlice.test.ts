/*
 * Runs the user slice in a real store with only the HTTP calls replaced, so that actions,
 * follow-up reads and reducers are tested together. Reads and updates of the user both go through
 * post; the replies queued with the Once mocks are therefore used up in the order of the requests.
 */
import { configGlobalStore } from '../application/configGlobalStore';
import { httpApiProvider } from '../server/HttpApiProvider';
import { configI18n } from '../translations/configI18n';
import { changeActiveCompany, fetchActiveUser, updateActiveUser, userReducer } from './userSlice';

jest.mock('../device/showToastMessage');

/**
 * The first two are the same user before and after a company was chosen; the third is someone else
 * who already has one.
 */
const noCompany = { id: 1, version: 3, activeCompany: null };
const withCompany = { id: 1, version: 4, activeCompany: { id: 5 } };
const otherUser = { id: 2, version: 1, activeCompany: { id: 5 } };

const reply = (...records: object[]) => Promise.resolve({ data: { status: 0, data: records } });
const refusal = () => Promise.reject({ response: { status: 500, data: {} } });

const post = jest.spyOn(httpApiProvider, 'post');
let store: ReturnType<typeof configGlobalStore>;
const getState = () => store.getState().user;

beforeAll(() => configI18n({ resources: [], defaultLanguage: 'en' }));

// The reset also drops queued replies that a test did not use, and a new store starts without a
// user.
beforeEach(() => {
  post.mockReset();
  jest.spyOn(httpApiProvider, 'put').mockResolvedValue({});
  store = configGlobalStore({ user: userReducer });
});

test('the right to switch company stays with the user who had it', async () => {
  post.mockReturnValueOnce(reply(noCompany));
  await store.dispatch(fetchActiveUser(1));
  expect(getState()).toMatchObject({ canModifyCompany: true, isUser: true, loadingUser: false });

  // The same id now comes with a company. That alone would not give the right, so it must have
  // been carried over from the first read.
  post.mockReturnValueOnce(reply(withCompany));
  await store.dispatch(fetchActiveUser(1));
  expect(getState()).toMatchObject({ canModifyCompany: true, user: withCompany });

  post.mockReturnValueOnce(reply(otherUser));
  // Not awaited yet, because the next check looks at the state while the request is pending: the
  // record and the right of user 1 must be gone before user 2 arrives.
  const fetch = store.dispatch(fetchActiveUser(2));
  expect(getState()).toMatchObject({ canModifyCompany: false, user: {} });
  await fetch;
  expect(getState()).toMatchObject({ canModifyCompany: false, user: otherUser });
});

test('a failed fetch keeps the record; a user whom the server does not know has none', async () => {
  post.mockReturnValueOnce(reply(withCompany));
  await store.dispatch(fetchActiveUser(1));

  // A refusal says nothing about the user, so the record stays.
  post.mockReturnValueOnce(refusal());
  await store.dispatch(fetchActiveUser(1));
  expect(getState()).toMatchObject({ user: withCompany, isUser: true, loadingUser: false });

  // A successful answer without records means that there is no such user, so the record is
  // cleared.
  post.mockReturnValueOnce(reply());
  await store.dispatch(fetchActiveUser(1));
  expect(getState()).toMatchObject({ user: {}, isUser: false, loadingUser: false });
});

test('a refused change is followed by a read that brings back the values of the server', async () => {
  post.mockReturnValueOnce(reply(withCompany));
  await store.dispatch(fetchActiveUser(1));
  // Changes the company in the store only, to 9, while the server still holds 5.
  store.dispatch(changeActiveCompany({ newCompany: { id: 9 } }));

  const change = { id: 1, version: 4, localization: { id: 2 } };
  // The first reply refuses the change and the second answers the read that follows it.
  post.mockReturnValueOnce(refusal()).mockReturnValueOnce(reply(withCompany));
  await store.dispatch(updateActiveUser(change));

  // Call 0 was the initial fetch, so call 1 is the update.
  expect(post.mock.calls[1][0]).toEqual({
    url: '/ws/rest/com.zolvec.auth.db.User',
    data: { data: change },
  });
  // The local company 9 has been replaced by 5 from the server.
  expect(getState().user).toEqual(withCompany);
});

test('the answer to a fetch that was sent before a change does not undo it', async () => {
  let answerFetch = (_reply: any) => {};
  // Keeps the reply open, so that the test decides when the first fetch is answered.
  post.mockReturnValueOnce(new Promise((resolve) => (answerFetch = resolve)) as any);
  const fetch = store.dispatch(fetchActiveUser(1));

  // One reply for the update and one for the read after it, both sent while the fetch is still
  // waiting.
  post.mockReturnValueOnce(reply(withCompany)).mockReturnValueOnce(reply(withCompany));
  await store.dispatch(updateActiveUser({ id: 1, version: 3 }));
  // The late answer carries version 3 without a company; the newer read has already stored version
  // 4, so it must be ignored.
  answerFetch({ data: { data: [noCompany] } });
  await fetch;

  // loadingUser is false although the answer to the fetch was dropped, because the read that
  // overtook it ends the loading.
  expect(getState()).toMatchObject({ user: withCompany, loadingUser: false });
});
