import { createSlice } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { QenModelApi } from '../server/QenModelApi';
import { YavActionApi } from '../server/YavActionApi';
import { useSelector } from './useSelector';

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

export const useOnline = (): { isEnabled: boolean } => useSelector((state) => state.online);

export function useEffectOnline() {
  const { isEnabled } = useOnline();

  useEffect(() => {
    QenModelApi.isOnlineAvailable = isEnabled;
    YavActionApi.isOnlineAvailable = isEnabled;
  }, [isEnabled]);
}
