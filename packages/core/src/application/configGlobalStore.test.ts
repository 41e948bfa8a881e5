import { createAsyncThunk } from '@reduxjs/toolkit';
import { logout } from '../session/authSlice';
import { createServerSlice } from '../store/createServerSlice';
import { configGlobalStore } from './configGlobalStore';

const fetchMove = createAsyncThunk('move/fetch', (reply: Promise<unknown>) => reply);
const moveReducer = createServerSlice('move', {
  records: { move: { action: fetchMove, loading: 'loading' } },
});

test('a logout leaves nothing that the user has read, nor has asked for', async () => {
  const store = configGlobalStore({ move: moveReducer });
  const getMove = () => store.getState().move;
  const untouched = getMove();

  await store.dispatch(fetchMove(Promise.resolve({ id: 1 })));
  expect(getMove().move).toEqual({ id: 1 });

  let answer: (move: unknown) => void = () => {};
  const lateRead = store.dispatch(fetchMove(new Promise((resolve) => (answer = resolve))));
  await store.dispatch(logout());
  expect(getMove()).toEqual(untouched);

  answer({ id: 2 });
  await lateRead;
  expect(getMove()).toEqual(untouched);
});
