/*
 * Holds the bare app's state: a Redux list of rows that grows by a page with each `addPage`, a
 * key-value storage, and the hooks typed after this store.
 */
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { createMMKV } from 'react-native-mmkv';
import { useDispatch, useSelector } from 'react-redux';

export type BareRow = { id: number; name: string };

/**
 * The scrolling measure divides the height of the first page by ten to get that of a row, so this
 * number cannot change alone.
 */
const PAGE_SIZE = 10;
const NB_ROWS = 5000;

const rowsSlice = createSlice({
  name: 'rows',
  initialState: { list: [] as BareRow[] },
  reducers: {
    addPage: (state) => {
      // Ids follow from the length: 10 rows held give 11 to 20. At 5000 the loop does not run and
      // the state stays the same object.
      const start = state.list.length;
      for (let id = start + 1; id <= Math.min(start + PAGE_SIZE, NB_ROWS); id++) {
        state.list.push({ id, name: `Row ${id}` });
      }
    },
  },
});

export const { addPage } = rowsSlice.actions;
export const store = configureStore({
  reducer: { rows: rowsSlice.reducer },
  // In a development build these checks walk through the state at each action, which costs more
  // with every page of rows.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
});
export const storage = createMMKV();

export const useBareDispatch = useDispatch.withTypes<typeof store.dispatch>();
export const useBareSelector = useSelector.withTypes<ReturnType<typeof store.getState>>();
