import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ScannerState = {
  isEnabled: boolean;
  scanKey: string | null;
  scannedValue: string | null;
};

const initialState: ScannerState = { isEnabled: false, scanKey: null, scannedValue: null };

const scannerSlice = createSlice({
  name: 'scanner',
  initialState,
  reducers: {
    enableScan: (_, { payload }: PayloadAction<string>) => ({
      isEnabled: true,
      scanKey: payload,
      scannedValue: null,
    }),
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
