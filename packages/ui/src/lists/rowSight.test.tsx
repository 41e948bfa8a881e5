/*
 * Checks which rows count as seen while a list reports the range in sight. A hook is rendered
 * inside the place of a single row, and calls of `show` stand for scrolling, so no list is drawn.
 * Starting with five rows means indexes 0 to 4.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createRowSight, RowPlaceContext, useRowSight, useWasInSight } from './rowSight';

test('a row counts as seen from the moment when the list is scrolled to it', async () => {
  const sight = createRowSight(5);
  const draw = (index: number) =>
    renderHook(useWasInSight, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <RowPlaceContext value={sight.getPlace(index)}>{children}</RowPlaceContext>
      ),
    });
  const first = await draw(4);
  const far = await draw(20);
  expect([first.result.current, far.result.current]).toEqual([true, false]);
  // Two rows of margin count on both sides: 10 to 16 reaches row 18 and misses 20, while 13 to 19
  // reaches 21.
  await act(async () => sight.show(10, 16));
  expect(far.result.current).toBe(false);
  await act(async () => sight.show(13, 19));
  expect(far.result.current).toBe(true);
  await act(async () => sight.show(0, 6));
  expect(far.result.current).toBe(true);
});

test('a row that looks again counts as seen only while the list is at it', async () => {
  const sight = createRowSight(5);
  const { result } = await renderHook(useRowSight, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <RowPlaceContext value={sight.getPlace(4)}>{children}</RowPlaceContext>
    ),
  });
  const lookAgain = () => act(async () => result.current.lookAgain());
  expect(await lookAgain()).toBe(true);
  await act(async () => sight.show(10, 16));
  expect(await lookAgain()).toBe(false);
  expect(result.current.wasInSight).toBe(false);
  // The margin begins at 5 - 2 = 3, so row 4 is in sight again.
  await act(async () => sight.show(5, 11));
  expect(result.current.wasInSight).toBe(true);
});
