import { act, renderHook } from '@testing-library/react-native';
import { getDayKey } from './agendaDates';
import { useMonthInFront } from './useMonthInFront';

let mockIsFocused = true;
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));
afterEach(() => jest.useRealTimers());

test('the month in front is asked for once, and again on each return to it', async () => {
  const asked: string[] = [];
  const { result, rerender } = await renderHook(() =>
    useMonthInFront((date) => asked.push(getDayKey(date).slice(0, 7))),
  );
  const show = (month: number, day: number) =>
    act(async () => result.current.showDay(new Date(2026, month - 1, day)));

  await show(3, 10);
  await show(3, 30);
  expect(asked.splice(0)).toEqual(['2026-03']);

  // The last day of a month carries the title of the next.
  await show(3, 31);
  await show(4, 2);
  await show(3, 10);
  expect(asked.splice(0)).toEqual(['2026-04', '2026-03']);

  mockIsFocused = false;
  await rerender({});
  mockIsFocused = true;
  await rerender({});
  expect(asked).toEqual(['2026-03']);
});
