import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type Photo = {
  name: string;
  pictureExtention: string;
  /** Time of the capture, in UTC. */
  dateTime: string;
  type: string;
  /** In bytes. */
  size: number;
  base64: string;
  /** The same content as a data URL. */
  fullBase64: string;
};

export type CameraState = { isEnabled: boolean; cameraKey: string | null; photo: Photo | null };

const initialState: CameraState = { isEnabled: false, cameraKey: null, photo: null };

const cameraSlice = createSlice({
  name: 'camera',
  initialState,
  reducers: {
    enableCamera: (_, { payload }: PayloadAction<string>) => ({
      isEnabled: true,
      cameraKey: payload,
      photo: null,
    }),
    takePhoto: (state, { payload }: PayloadAction<Photo>) => {
      state.photo = payload;
    },
    clearPhoto: (state) => {
      state.photo = null;
    },
    disableCamera: () => initialState,
  },
});

export const { enableCamera, takePhoto, clearPhoto, disableCamera } = cameraSlice.actions;
export const cameraReducer = cameraSlice.reducer;
