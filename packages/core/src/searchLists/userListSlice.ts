import { createSlice } from '@reduxjs/toolkit';
import { getSearchCriterias } from '../server/ObjectFieldsProvider';
import { createStandardSearch } from '../server/RequestBuilder';
import { createServerAction } from '../store/createServerAction';
import { generateInifiniteScrollCases } from '../store/generateInifiniteScrollCases';

type UserSearch = { searchValue?: string; page?: number };

const searchUserApi = ({ searchValue, page = 0 }: UserSearch) =>
  createStandardSearch({
    model: 'com.zolvec.auth.db.User',
    criteria: [getSearchCriterias('core_user', searchValue)],
    fieldKey: 'core_user',
    sortKey: 'core_user',
    page,
  });

export const searchUser = createServerAction<UserSearch>('user/searchUser', {
  fetchFunction: searchUserApi,
  action: 'Base_SliceAction_SearchUser',
  responseOptions: { isArrayResponse: true },
});

const userListSlice = createSlice({
  name: 'user',
  initialState: { loadingUser: true, moreLoading: false, isListEnd: false, userList: [] },
  reducers: {},
  extraReducers: (builder) => {
    generateInifiniteScrollCases(builder, searchUser, {
      loading: 'loadingUser',
      moreLoading: 'moreLoading',
      isListEnd: 'isListEnd',
      list: 'userList',
    });
  },
});

export const userListReducer = userListSlice.reducer;
