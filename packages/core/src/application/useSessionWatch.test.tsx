/*
 * Checks that a lost session leads to one logout and one message, whichever way it is noticed. The
 * hook runs against a real auth reducer, with fake timers for the periodic check and a direct call
 * on the API configuration for a refused request. The toast and the token request are mocked, so
 * the tests count messages and choose the server's answer.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showToastMessage } from '../device/showToastMessage';
import { apiProviderConfig } from '../server/ApiProviderConfig';
import { getTokenInfo } from '../server/getTokenInfo';
import { noteWrite } from '../server/writesUnderWay';
import { authReducer, logout, updateAuthState } from '../session/authSlice';
import { noteEntry } from '../store/unsavedEntries';
import { useSessionWatch } from './useSessionWatch';

jest.mock('../device/showToastMessage');
jest.mock('../server/getTokenInfo', () => ({ getTokenInfo: jest.fn() }));

const CHECK_INTERVAL_MS = 120_000;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The flag sits in an object shared by all tests: left at true, the next expiry would be no
  // change.
  apiProviderConfig.setSessionExpired(false);
  // clearAllMocks forgets calls but keeps implementations, so the default answer is set again
  // after a test that replaced it.
  jest.mocked(getTokenInfo).mockResolvedValue({ isTokenValid: false });
});
afterEach(() => jest.useRealTimers());

async function watch() {
  const store = configureStore({ reducer: { auth: authReducer } });
  store.dispatch(updateAuthState({ logged: true }));
  await renderHook(useSessionWatch, {
    wrapper: ({ children }: any) => <Provider store={store}>{children}</Provider>,
  });
  return store;
}

const expire = () => act(async () => apiProviderConfig.setSessionExpired(true));
/**
 * The async variant also lets the awaited token answer settle, so the logout that follows it has
 * begun when this returns.
 */
const waitForCheck = () => act(async () => jest.advanceTimersByTimeAsync(CHECK_INTERVAL_MS));

test('a lost session is told once, however often it is noticed', async () => {
  const store = await watch();
  await waitForCheck();
  expect(store.getState().auth.logged).toBe(false);
  await expire();
  await expire();
  await waitForCheck();
  expect(showToastMessage).toHaveBeenCalledTimes(1);
  // The logout clears the interval, so the second wait of 120 seconds asks nothing more.
  expect(getTokenInfo).toHaveBeenCalledTimes(1);
});

test.each([
  ['a save under way', noteWrite],
  ['what waits for a save', () => noteEntry({ isUnsaved: () => true })],
])('%s that the session took with it is named', async (_, begin) => {
  await watch();
  const end = begin();
  await expire();
  // Ended only after the expiry: the hook looks for open writes and entries at the moment it logs
  // out.
  end();
  const { text2 } = jest.mocked(showToastMessage).mock.lastCall![0];
  expect(text2).toContain('Auth_EntryNotSaved');
});

test('a refused request ends the session, also the next one', async () => {
  const store = await watch();
  for (const count of [1, 2]) {
    await expire();
    expect(store.getState().auth.logged).toBe(false);
    expect(showToastMessage).toHaveBeenCalledTimes(count);
    await act(async () => {
      // The hook reacts to a change of the flag, so it must go back to false before a second
      // expiry can count.
      apiProviderConfig.setSessionExpired(false);
      store.dispatch(updateAuthState({ logged: true }));
    });
  }
});

test('a check that is answered after the logout says nothing', async () => {
  const store = await watch();
  let answer = (_info: { isTokenValid: boolean }) => {};
  // Keeps the answer open until after the logout, when the effect's cleanup has marked the session
  // as over.
  jest.mocked(getTokenInfo).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await waitForCheck();
  await act(async () => store.dispatch(logout()));
  await act(async () => answer({ isTokenValid: false }));
  expect(showToastMessage).not.toHaveBeenCalled();
});
