import { act, renderHook } from '@testing-library/react-native';
import { useRouteRecord } from './useRouteRecord';

let mockIsFocused = true;
jest.mock('./useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));

type Props = { id: number; held?: { id: number } };

async function open(props: Props, fetchRecord: (id: number) => Promise<unknown>) {
  mockIsFocused = true;
  return renderHook(({ id, held }: Props) => useRouteRecord(id, held, fetchRecord), {
    initialProps: props,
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

test('fetches again on regaining the focus only when another record is held', async () => {
  const fetchRecord = jest.fn(async () => {});
  const screen = await open({ id: 1, held: { id: 1 } }, fetchRecord);
  const leaveAndReturn = async (held: { id: number }) => {
    mockIsFocused = false;
    await screen.rerender({ id: 1, held });
    mockIsFocused = true;
    await screen.rerender({ id: 1, held });
  };

  await leaveAndReturn({ id: 1 });
  expect(fetchRecord).toHaveBeenCalledTimes(1);
  await leaveAndReturn({ id: 2 });
  expect(fetchRecord).toHaveBeenCalledTimes(2);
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
