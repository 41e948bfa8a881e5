import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { httpApiProvider } from '../server/HttpApiProvider';
import { handlerApiCall } from '../server/handlerApiCall';
import { RouterProvider } from '../server/RouterProvider';
import { endLoading, isLatestRead, type LatestReads, noteRead, startLoading } from './latestReads';

/** The server's app configurations, each under its own name (`base`, `mobileSettings`, ...). */
export type AppConfigState = LatestReads & {
  loadingConfig: boolean;
  [configuration: string]: any;
};

async function getAppConfig({ configName }: { configName: string }) {
  const url = await RouterProvider.get(configName);
  return url ? httpApiProvider.get({ url }) : undefined;
}

function memberOf(routeKey: string) {
  const name = routeKey.replace('App', '');
  return name.charAt(0).toLowerCase() + name.slice(1);
}

export const fetchRequiredConfig = createAsyncThunk(
  'appConfig/fetchRequiredConfig',
  (configNames: string[], { getState }) =>
    Promise.all(
      configNames.map((configName) =>
        handlerApiCall({
          fetchFunction: getAppConfig,
          data: { configName },
          action: 'Base_SliceAction_FetchMobileConfig',
          getState,
          responseOptions: { isArrayResponse: false },
        }),
      ),
    ),
);

const appConfigSlice = createSlice({
  name: 'appConfig',
  initialState: { loadingConfig: false } as AppConfigState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchRequiredConfig.pending, (state, { meta }) => {
      startLoading(state, 'loadingConfig', meta.requestId);
      for (const routeKey of meta.arg) noteRead(state, memberOf(routeKey), meta.requestId);
    });
    builder.addCase(fetchRequiredConfig.fulfilled, (state, { payload, meta }) => {
      endLoading(state, 'loadingConfig', meta.requestId);
      meta.arg.map(memberOf).forEach((member, index) => {
        if (isLatestRead(state, member, meta.requestId))
          state[member] = payload[index] ?? undefined;
      });
    });
    builder.addCase(fetchRequiredConfig.rejected, (state, { meta }) => {
      endLoading(state, 'loadingConfig', meta.requestId);
    });
  },
});

export const appConfigReducer = appConfigSlice.reducer;
