import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { noteArrival } from '../store/arrivals';
import { useRouteRecord } from './useRouteRecord';

let mockIsFocused = true;
jest.mock('./useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
let isInFront = true;
const navigation = { isFocused: () => isInFront } as any;
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

type Props = { id: number; held?: { id: number } };

async function open(props: Props, fetchRecord: (id: number) => Promise<unknown>) {
  mockIsFocused = true;
  return renderHook(({ id, held }: Props) => useRouteRecord(id, held, fetchRecord), {
    initialProps: props,
    wrapper,
  });
}

test('shows no other record, and fetches its own once', async () => {
  const fetchRecord = jest.fn(async () => {});
  const screen = await open({ id: 1, held: { id: 2 } }, fetchRecord);
  expect(screen.result.current).toMatchObject({ record: undefined, hasFailed: true });

  await screen.rerender({ id: 1, held: { id: 2 } });
  expect(fetchRecord).toHaveBeenCalledTimes(1);

  await screen.rerender({ id: 1, held: { id: 1 } });
  expect(screen.result.current).toMatchObject({ record: { id: 1 }, hasFailed: false });
});

test('fetches again on each return, unless the record was read right before it', async () => {
  const fetchRecord = jest.fn(async () => {});
  const held = { id: 1 };
  const screen = await open({ id: 1, held }, fetchRecord);
  const leaveAndReturn = async (heldThen: { id: number }) => {
    mockIsFocused = false;
    await screen.rerender({ id: 1, held });
    mockIsFocused = true;
    await screen.rerender({ id: 1, held: heldThen });
  };

  await leaveAndReturn(held);
  expect(fetchRecord).toHaveBeenCalledTimes(2);
  expect(screen.result.current).toMatchObject({ record: held, isHeld: true });
  await leaveAndReturn({ id: 2 });
  expect(fetchRecord).toHaveBeenCalledTimes(3);

  const saved = { id: 1 };
  noteArrival(saved);
  await leaveAndReturn(saved);
  expect(fetchRecord).toHaveBeenCalledTimes(3);
  expect(screen.result.current.record).toBe(saved);
});

test('a screen that was just left does not take the store back from the one that opens', async () => {
  const fetchRecord = jest.fn(async () => {});
  const screen = await open({ id: 1, held: { id: 1 } }, fetchRecord);
  isInFront = false;
  await screen.rerender({ id: 1, held: { id: 2 } });
  isInFront = true;
  expect(fetchRecord).toHaveBeenCalledTimes(1);
});

test('fetches again when a late answer puts another record in its place, but not without end', async () => {
  const fetchRecord = jest.fn(async () => {});
  const screen = await open({ id: 1, held: { id: 1 } }, fetchRecord);

  await screen.rerender({ id: 1, held: { id: 2 } });
  expect(fetchRecord).toHaveBeenCalledTimes(2);
  expect(screen.result.current).toMatchObject({ record: { id: 1 }, isHeld: false });
  await screen.rerender({ id: 1, held: { id: 2 } });
  expect(fetchRecord).toHaveBeenCalledTimes(2);
});

test('is loading until the answer is there', async () => {
  let answer = () => {};
  const fetchRecord = () =>
    new Promise<void>((resolve) => {
      answer = resolve;
    });
  const screen = await open({ id: 1 }, fetchRecord);
  expect(screen.result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await act(async () => answer());
  expect(screen.result.current).toMatchObject({ isLoading: false, hasFailed: true });
});

test('tells a record that the server no longer has from one that could not be read', async () => {
  const answers = ['done', 'noAnswer'].map((outcome) => ({
    payload: undefined,
    meta: { outcome },
  }));
  const screen = await open({ id: 1 }, async () => answers.shift());
  expect(screen.result.current).toMatchObject({ hasFailed: true, isMissing: true });
  await act(async () => screen.result.current.refresh());
  expect(screen.result.current).toMatchObject({ hasFailed: true, isMissing: false });
});
