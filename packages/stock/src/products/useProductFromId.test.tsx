/*
 * Checks that a screen keeps its own product while another screen loads a different one into the
 * same place of the store. The hook runs with the real product reducer; only the API and the focus
 * are mocked. `openLineOf` renders the hook and returns the helpers that move the focus and load
 * another product.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { searchProductWithId } from './productApi';
import { fetchProductWithId, productReducer } from './productSlice';
import { useProductFromId } from './useProductFromId';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`. The value is
 * read at each call, so a test can change it later.
 */
let mockIsFocused = true;
jest.mock('../../../core/src/screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('./productApi');

const FRAME = 7;
const VARIANT = 8;
const fetchProduct = searchProductWithId as jest.Mock;
const answer = async (id: number) => ({ data: { status: 0, data: [{ id, version: 3 }] } });

async function openLineOf(id: number) {
  const store = configureStore({ reducer: { product: productReducer, auth: () => ({}) } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const screen = await renderHook((product: number) => useProductFromId(product), {
    wrapper,
    initialProps: id,
  });
  // The focus is a plain variable here, so the hook notices a change only when it renders again.
  const turnTo = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    await screen.rerender(id);
  };
  const openElsewhere = (other: number) =>
    act(async () => void (await store.dispatch(fetchProductWithId(other))));
  return { screen, turnTo, openElsewhere };
}

beforeEach(() => {
  mockIsFocused = true;
  fetchProduct.mockReset().mockImplementation(answer);
});

test('a line never gets the variant that the user looked at in between', async () => {
  const { screen, turnTo, openElsewhere } = await openLineOf(FRAME);
  expect(screen.result.current.record).toMatchObject({ id: FRAME });

  await turnTo(false);
  await openElsewhere(VARIANT);
  // The store holds 8 now, which `isHeld` tells, yet the hook still hands out 7.
  expect(screen.result.current).toMatchObject({ record: { id: FRAME }, isHeld: false });
  // Covered, it must not take the product away from the screen in front.
  expect(fetchProduct).toHaveBeenCalledTimes(2);

  await turnTo(true);
  expect(screen.result.current.record).toMatchObject({ id: FRAME });
  // The calls so far: 7 at the start, 8 from elsewhere, and 7 again now that the line is back in
  // front.
  expect(fetchProduct).toHaveBeenCalledTimes(3);
});

test('a failed read is not repeated by itself', async () => {
  fetchProduct.mockRejectedValue(new Error('Network Error'));
  const { screen, turnTo } = await openLineOf(FRAME);
  // Rendering again in focus would be the occasion for a second read; after a failure only
  // `refresh` may ask.
  await turnTo(true);
  expect(screen.result.current).toMatchObject({ record: undefined, hasFailed: true });
  expect(fetchProduct).toHaveBeenCalledTimes(1);

  fetchProduct.mockImplementation(answer);
  await act(async () => screen.result.current.refresh());
  expect(screen.result.current.record).toMatchObject({ id: FRAME });
});
