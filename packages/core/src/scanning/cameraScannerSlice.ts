import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A code read by the camera; `type` as "ean-13" or "qr". */
export type ScannedCode = { value: string; type: string };

export type CameraScannerState = {
  isEnabled: boolean;
  cameraKey: string | null;
  barcode: ScannedCode | null;
};

const initialState: CameraScannerState = { isEnabled: false, cameraKey: null, barcode: null };

const cameraScannerSlice = createSlice({
  name: 'cameraScanner',
  initialState,
  reducers: {
    enableCameraScanner: (_, { payload }: PayloadAction<string>) => ({
      isEnabled: true,
      cameraKey: payload,
      barcode: null,
    }),
    scanBarcode: (state, { payload }: PayloadAction<ScannedCode>) => {
      state.isEnabled = false;
      state.barcode = payload;
    },
    clearBarcode: (state) => {
      state.barcode = null;
    },
    disableCameraScanner: () => initialState,
  },
});

export const { enableCameraScanner, scanBarcode, clearBarcode, disableCameraScanner } =
  cameraScannerSlice.actions;
export const cameraScannerReducer = cameraScannerSlice.reducer;
