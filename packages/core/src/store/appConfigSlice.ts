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

const readConfigs = (configNames: string[], getState: () => unknown) =>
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
  );

export const fetchRequiredConfig = createAsyncThunk(
  'appConfig/fetchRequiredConfig',
  (configNames: string[], { getState }) => readConfigs(configNames, getState),
);

/** Reads configurations again for their texts; one that can't be read stays as it is. */
export const renewConfig = createAsyncThunk(
  'appConfig/renewConfig',
  (configNames: string[], { getState }) => readConfigs(configNames, getState),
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
    builder.addCase(renewConfig.pending, (state, { meta }) => {
      for (const routeKey of meta.arg) noteRead(state, memberOf(routeKey), meta.requestId);
    });
    builder.addCase(renewConfig.fulfilled, (state, { payload, meta }) => {
      meta.arg.map(memberOf).forEach((member, index) => {
        if (payload[index] && isLatestRead(state, member, meta.requestId))
          state[member] = payload[index];
      });
    });
  },
});

export const appConfigReducer = appConfigSlice.reducer;
