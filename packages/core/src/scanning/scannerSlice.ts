import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ScannerState = {
  isEnabled: boolean;
  scanKey: string | null;
  /** The screen of the field that has the scanner. */
  screenKey?: string;
  scannedValue: string | null;
};

const initialState: ScannerState = { isEnabled: false, scanKey: null, scannedValue: null };

const scannerSlice = createSlice({
  name: 'scanner',
  initialState,
  reducers: {
    enableScan: {
      prepare: (scanKey: string, screenKey?: string) => ({ payload: scanKey, meta: { screenKey } }),
      reducer: (_, { payload, meta }: PayloadAction<string, string, { screenKey?: string }>) => ({
        isEnabled: true,
        scanKey: payload,
        screenKey: meta.screenKey,
        scannedValue: null,
      }),
    },
    scanValue: (state, { payload }: PayloadAction<string>) => {
      state.scannedValue = payload;
    },
    clearScan: (state) => {
      state.scannedValue = null;
    },
    disableScan: () => initialState,
  },
});

export const { enableScan, scanValue, clearScan, disableScan } = scannerSlice.actions;
export const scannerReducer = scannerSlice.reducer;
