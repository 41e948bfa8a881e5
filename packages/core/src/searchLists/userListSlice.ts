import { createSlice } from '@reduxjs/toolkit';
import { createRecordSearch } from '../store/createRecordSearch';
import { generateInifiniteScrollCases } from '../store/generateInifiniteScrollCases';
import type { ListPlace } from '../store/places';
import type { ServerRecord } from '../values/records';

export const searchUser = createRecordSearch('user/searchUser', {
  model: 'com.zolvec.auth.db.User',
  fieldKey: 'core_user',
  provider: 'http',
  action: 'Base_SliceAction_SearchUser',
});

export const USERS: ListPlace<ServerRecord> = {
  storeKey: 'userList',
  list: 'userList',
  loading: 'loadingUser',
  moreLoading: 'moreLoading',
  isListEnd: 'isListEnd',
  search: searchUser,
  searchPage: searchUser,
};

const userListSlice = createSlice({
  name: 'user',
  // Nobody knows of any user until the first search has ended.
  initialState: { loadingUser: true, moreLoading: false, isListEnd: false, userList: [] },
  reducers: {},
  extraReducers: (builder) => generateInifiniteScrollCases(builder, searchUser, USERS),
});

export const userListReducer = userListSlice.reducer;
