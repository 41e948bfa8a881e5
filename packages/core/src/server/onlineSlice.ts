import { createSlice } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { QenModelApi } from './QenModelApi';
import { YavActionApi } from './YavActionApi';

/** The user's own switch of the app's use of the network. */
export const onlineSlice = createSlice({
  name: 'online',
  initialState: { isEnabled: true },
  reducers: {
    enable: (state) => {
      state.isEnabled = true;
    },
    disable: (state) => {
      state.isEnabled = false;
    },
  },
});

export const { enable: enableOnline, disable: disableOnline } = onlineSlice.actions;
export const onlineReducer = onlineSlice.reducer;

type OnlineState = { isEnabled: boolean };

export const useOnline = () => useSelector((state: { online: OnlineState }) => state.online);

export function useEffectOnline() {
  const { isEnabled } = useOnline();

  useEffect(() => {
    QenModelApi.isOnlineAvailable = isEnabled;
    YavActionApi.isOnlineAvailable = isEnabled;
  }, [isEnabled]);
}
