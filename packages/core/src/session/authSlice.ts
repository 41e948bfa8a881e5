/*
 * Keeps the state of the connection to the server and the thunks that change it. A login tests the
 * address, opens the session, asks the server who the user is and then registers the modules; its
 * result reaches the state when all of that has succeeded. The interceptors that carry the session
 * live on the HTTP client, outside the store, so the thunks must remove them while the reducers
 * clear the matching fields. Logins and address tests share one error field, and the note of the
 * latest request decides which address test may still write to it.
 */
import {
  createAsyncThunk,
  createSlice,
  type PayloadAction,
  type SerializedError,
} from '@reduxjs/toolkit';
import { dropWaitingToasts } from '../device/showToastMessage';
import { modulesProvider } from '../modules/modulesProvider';
import { forgetSessionCookie } from '../platform/sessionCookie';
import { apiProviderConfig } from '../server/ApiProviderConfig';
import { tellLostAnswer } from '../server/handlerApiCall';
import { getModelApi } from '../server/modelApiProvider';
import { withinSession } from '../server/openSession';
import { removeSessionInterceptors } from '../server/sessionInterceptors';
import { finishWrites } from '../server/writesUnderWay';
import { isLatestRead, type LatestReads, noteRead } from '../store/latestReads';
import { runSafely } from '../values/failures';
import { checkNullString } from '../values/texts';
import { getActiveUserInfo } from './getActiveUserInfo';
import { loginApi } from './loginApi';
import { testUrl } from './testUrl';
import { saveUrlInStorage } from './urlStorage';

export type AuthState = LatestReads & {
  loading: boolean;
  logged: boolean;
  userId: number | null;
  /** The server address, always ending in "/". */
  baseUrl: string | null;
  token: string | null;
  jsessionId: string | null;
  requestInterceptorId: number | null;
  responseInterceptorId: number | null;
  applicationMode: string | null;
  /**
   * Carries the address as it was typed, for the message about it.
   */
  error: (SerializedError & { url?: string }) | null;
  appVersion: string | null;
};

/**
 * What a logout resets. `baseUrl` and `appVersion` are left out and survive it.
 */
const NO_SESSION = {
  logged: false,
  loading: false,
  userId: null,
  token: null,
  jsessionId: null,
  error: null,
  requestInterceptorId: null,
  responseInterceptorId: null,
  applicationMode: null,
};

const initialState: AuthState = { ...NO_SESSION, baseUrl: null, appVersion: null };

type LoginData = { url: string; username: string; password: string; closePopup?: () => void };

export const login = createAsyncThunk(
  'auth/login',
  async ({ url: typedUrl, username, password, closePopup }: LoginData) => {
    const url = await testUrl(typedUrl);
    // From here on the client has interceptors for this session, so each later failure has to pass
    // through the `catch`.
    const session = await loginApi(url, username, password);
    try {
      getModelApi()?.init();
      const { userId, applicationMode } = await getActiveUserInfo();
      // A reply without a user counts as a failed login, even though the session was opened. The
      // test is for null, so a user id of 0 would pass.
      if (userId == null)
        throw new Error('The server does not know the session that it has opened');

      saveUrlInStorage(url);
      apiProviderConfig.setSessionExpired(false);
      closePopup?.();
      for (const register of modulesProvider.getModuleRegisters()) {
        // Not awaited, and each call is guarded on its own: a module that throws or takes long
        // delays neither the login nor the other modules.
        void runSafely(() => register(userId));
      }
      return { url, ...session, userId, applicationMode };
    } catch (failure) {
      // Without this, requests would go on carrying the token of a login that the state reports as
      // failed. The error is thrown again so that the thunk is rejected.
      removeSessionInterceptors(session);
      throw failure;
    }
  },
);

/**
 * Used for its success or failure: the address it returns is not stored. A blank one counts as
 * valid and sends nothing.
 */
export const isUrlValid = createAsyncThunk('auth/isUrlValid', async ({ url }: { url: string }) =>
  checkNullString(url) ? url : testUrl(url),
);

export const logout = createAsyncThunk('auth/logout', async (_: void, { getState }) => {
  // Whoever has logged in meanwhile stays.
  const areAllAnswered = await withinSession(finishWrites());
  // The ids are read after the wait and before `logout.fulfilled` sets them to null; afterwards
  // the interceptors could no longer be found.
  removeSessionInterceptors((getState() as { auth: AuthState }).auth);
  forgetSessionCookie();
  dropWaitingToasts();
  // The wait has a limit, so a write may still be open: the user is told about it instead of being
  // kept in.
  if (!areAllAnswered) tellLostAnswer('Auth_LastEntry');
});

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    clearError: (state) => {
      state.error = null;
    },
    setAppVersion: (state, action: { payload: { appVersion: string } }) => {
      state.appVersion = action.payload.appVersion;
    },
    // Merges the given fields into the state; without a payload nothing changes.
    updateAuthState: (state, action: PayloadAction<Partial<AuthState> | undefined>) => {
      Object.assign(state, action.payload);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(login.pending, (state, { meta }) => {
      // Makes the login the latest request for the error, so an address test still under way can
      // no longer set or clear it.
      noteRead(state, 'error', meta.requestId);
      Object.assign(state, {
        logged: false,
        loading: true,
        baseUrl: null,
        token: null,
        error: null,
      });
    });
    builder.addCase(login.fulfilled, (state, { payload }) => {
      // The address goes into the state as `baseUrl`; the other fields keep their names.
      const { url, ...session } = payload;
      Object.assign(state, session, {
        baseUrl: url,
        logged: session.token != null,
        loading: false,
        error: null,
      });
    });
    builder.addCase(login.rejected, (state, { error, meta }) => {
      state.loading = false;
      // `meta.arg.url` is what the user typed, for instance 'erp.example', not the full address
      // that was tried.
      state.error = { ...error, url: meta.arg.url };
    });
    // A dead address answers late: by then the user may have typed another one, or logged in.
    builder.addCase(isUrlValid.pending, (state, { meta }) => {
      noteRead(state, 'error', meta.requestId);
    });
    builder.addCase(isUrlValid.fulfilled, (state, { meta }) => {
      // If a dead address is tested first and a living one second, the second clears the error,
      // and the late failure of the first is ignored.
      if (isLatestRead(state, 'error', meta.requestId)) state.error = null;
    });
    builder.addCase(isUrlValid.rejected, (state, { error, meta }) => {
      if (isLatestRead(state, 'error', meta.requestId)) {
        state.error = { ...error, url: meta.arg.url };
      }
    });
    // Handled on success alone: a logout that is rejected leaves the state as it is.
    builder.addCase(logout.fulfilled, (state) => {
      Object.assign(state, NO_SESSION);
    });
  },
});

export const { clearError, setAppVersion, updateAuthState } = authSlice.actions;
export const authReducer = authSlice.reducer;
