import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { httpApiProvider } from '../server/HttpApiProvider';
import { handlerApiCall } from '../server/handlerApiCall';
import { RouterProvider } from '../server/RouterProvider';

/** The server's app configurations, each under its own name (`base`, `mobileSettings`, ...). */
export type AppConfigState = { loadingConfig: boolean; [configuration: string]: any };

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
    builder.addCase(fetchRequiredConfig.pending, (state) => {
      state.loadingConfig = true;
    });
    builder.addCase(fetchRequiredConfig.fulfilled, (state, { payload, meta }) => {
      state.loadingConfig = false;
      meta.arg.forEach((routeKey, index) => {
        state[memberOf(routeKey)] = payload[index];
      });
    });
    builder.addCase(fetchRequiredConfig.rejected, (state) => {
      state.loadingConfig = false;
    });
  },
});

export const appConfigReducer = appConfigSlice.reducer;
