import { act, renderHook } from '@testing-library/react-native';
import { useShownRecords } from './useShownRecords';

let mockIsFocused = true;
let mockIsInFront = true;
jest.mock('./useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));
const mockNavigation = { isFocused: () => mockIsInFront };
jest.mock('./useNavigation', () => ({ useNavigation: () => mockNavigation }));

type Props = { source: object | null; held?: number[] };

const done = { meta: { outcome: 'done' } };
const refused = { meta: { outcome: 'refused' } };

const open = (props: Props, read: () => unknown) =>
  renderHook(({ source, held }: Props) => useShownRecords(source, held, read), {
    initialProps: props,
  });

test('reads for its record, for a newer one, and after another one', async () => {
  const read = jest.fn(async () => done);
  const client = { id: 1 };
  const screen = await open({ source: client }, read);
  await screen.rerender({ source: client, held: [7] });
  expect(screen.result.current).toMatchObject({ rows: [7], isLoading: false });
  expect(read).toHaveBeenCalledTimes(1);

  const newer = { id: 1 };
  await screen.rerender({ source: newer, held: [7] });
  expect(read).toHaveBeenCalledTimes(2);
  await screen.rerender({ source: newer });
  expect(screen.result.current.rows).toEqual([]);
  expect(read).toHaveBeenCalledTimes(3);
});

test('a return repeats what has failed, and no more: the record brings the rest when it is read', async () => {
  const answers = [refused, done];
  const read = jest.fn(async () => answers.shift());
  const client = { id: 1 };
  const screen = await open({ source: client, held: [] }, read);
  for (const _ of [1, 2]) {
    mockIsFocused = false;
    await screen.rerender({ source: client, held: [] });
    mockIsFocused = true;
    await screen.rerender({ source: client, held: [] });
    expect(read).toHaveBeenCalledTimes(2);
  }
  expect(screen.result.current).toMatchObject({ isLoading: false, hasFailed: false });
  await screen.rerender({ source: { id: 1 }, held: [] });
  expect(screen.result.current.isLoading).toBe(false);
});

test('tells what is not there yet from what could not be read, and asks once', async () => {
  let answer = (_: unknown) => {};
  const read = jest.fn(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const client = { id: 1 };
  const screen = await open({ source: client }, read);
  await screen.rerender({ source: client, held: [] });
  expect(screen.result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await act(async () => answer(refused));
  expect(screen.result.current).toMatchObject({ isLoading: false, hasFailed: true });
  expect(read).toHaveBeenCalledTimes(1);
});

test('a screen that was just left does not take the store back from the one that opens', async () => {
  const read = jest.fn(async () => done);
  const client = { id: 1 };
  const screen = await open({ source: client, held: [7] }, read);
  mockIsInFront = false;
  await screen.rerender({ source: client });
  expect(read).toHaveBeenCalledTimes(1);
  mockIsInFront = true;
});
