import { createSlice } from '@reduxjs/toolkit';
import { createServerAction } from '../store/createServerAction';
import { isLatestRead, type LatestReads, noteRead } from '../store/latestReads';
import type { ServerRecord } from '../values/records';
import { getLoggedUser, postUser } from './userAreaApi';

/** The logged user with the fields of the list "auth_user"; empty before the first read. */
export type UserRecord = Partial<ServerRecord>;

export type UserState = LatestReads & {
  loadingUser: boolean;
  user: UserRecord;
  /** A user has been read. */
  isUser: boolean;
  /** The user may choose the company to work for. */
  canModifyCompany: boolean;
};

const userRead = {
  fetchFunction: getLoggedUser,
  action: 'Auth_SliceAction_FetchActiveUser',
  responseOptions: { isArrayResponse: false },
} as const;

export const fetchActiveUser = createServerAction<number>('user/fetchActiveUser', userRead);

const readUpdatedUser = createServerAction<number>('user/readUpdatedUser', userRead);

/** After a refused change the user is read too: the store always shows what the server holds. */
export const updateActiveUser = createServerAction<ServerRecord, UserRecord | undefined>(
  'user/updateActiveUser',
  {
    fetchFunction: postUser,
    action: 'Auth_SliceAction_UpdateActiveUser',
    isWrite: true,
    responseOptions: { isArrayResponse: false },
    readAfter: ({ id }, { dispatch }) => dispatch(readUpdatedUser(id)),
  },
);

const NO_USER = { user: {}, isUser: false, canModifyCompany: false };

function storeUser(state: UserState, user: UserRecord) {
  const isSameUser = state.user.id === user.id;
  state.canModifyCompany = (isSameUser && state.canModifyCompany) || user.activeCompany == null;
  state.user = user;
  state.isUser = true;
}

const userSlice = createSlice({
  name: 'user',
  initialState: { loadingUser: true, ...NO_USER } as UserState,
  reducers: {
    changeActiveCompany: (state, { payload }: { payload: { newCompany: unknown } }) => {
      state.user.activeCompany = payload.newCompany;
    },
    changeDefaultStockLocation: (
      state,
      { payload }: { payload: { newStockLocation: unknown } },
    ) => {
      state.user.workshopStockLocation = payload.newStockLocation;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(fetchActiveUser.pending, (state, { meta }) => {
      noteRead(state, 'user', meta.requestId);
      state.loadingUser = true;
      // The record and the rights of the last user must not serve the next one.
      if (state.user.id !== meta.arg) Object.assign(state, NO_USER);
    });
    builder.addCase(fetchActiveUser.fulfilled, (state, { payload, meta }) => {
      if (!isLatestRead(state, 'user', meta.requestId)) return;
      state.loadingUser = false;
      if (payload) storeUser(state, payload);
      // The server knows no such user; after a mere failure what is held goes on serving.
      else if (meta.outcome === 'done') Object.assign(state, NO_USER);
    });
    builder.addCase(fetchActiveUser.rejected, (state, { meta }) => {
      if (isLatestRead(state, 'user', meta.requestId)) state.loadingUser = false;
    });
    builder.addCase(readUpdatedUser.pending, (state, { meta }) => {
      noteRead(state, 'user', meta.requestId);
    });
    builder.addCase(readUpdatedUser.fulfilled, (state, { payload, meta }) => {
      if (!isLatestRead(state, 'user', meta.requestId)) return;
      // It may have taken the place of a fetch that was still under way.
      state.loadingUser = false;
      if (payload) storeUser(state, payload);
    });
  },
});

export const { changeActiveCompany, changeDefaultStockLocation } = userSlice.actions;
export const userReducer = userSlice.reducer;
