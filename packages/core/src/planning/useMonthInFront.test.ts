import { renderHook } from '@testing-library/react-native';
import { getDayKey } from './agendaDates';
import { useMonthInFront } from './useMonthInFront';

let mockIsFocused = true;
jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => mockIsFocused }));

test('the month in front is asked for once, and again on each return to it', async () => {
  const asked: string[] = [];
  const day = (month: number, date: number) => ({ day: new Date(2026, month - 1, date) });
  const { rerender } = await renderHook(
    (props: { day: Date }) => useMonthInFront(props.day, (date) => asked.push(getDayKey(date))),
    { initialProps: day(3, 10) },
  );
  await rerender(day(3, 31));
  expect(asked.splice(0)).toEqual(['2026-03-15']);

  await rerender(day(4, 1));
  await rerender(day(3, 10));
  expect(asked.splice(0)).toEqual(['2026-04-15', '2026-03-15']);

  mockIsFocused = false;
  await rerender(day(3, 10));
  mockIsFocused = true;
  await rerender(day(3, 10));
  expect(asked).toEqual(['2026-03-15']);
});
