import { createAsyncThunk } from '@reduxjs/toolkit';
import { noteOpenSession } from '../server/openSession';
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

test('what an action still wants to do after a wait ends with its session', async () => {
  noteOpenSession({});
  const store = configGlobalStore({ move: moveReducer });
  const untouched = store.getState().move;
  let goOn = () => {};
  const wait = new Promise<void>((resolve) => (goOn = resolve));
  const nextStep = jest.fn();
  const followed = store.dispatch(async (dispatch) => {
    await wait;
    return dispatch(() => {
      nextStep();
      return dispatch(fetchMove(Promise.resolve({ id: 1 })));
    });
  });

  noteOpenSession({});
  goOn();
  expect(await followed).toMatchObject({ payload: undefined });
  expect(nextStep).not.toHaveBeenCalled();
  expect(store.getState().move).toEqual(untouched);
});
