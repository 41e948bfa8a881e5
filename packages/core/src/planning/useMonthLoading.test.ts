import { act, renderHook } from '@testing-library/react-native';
import { getDayKey } from './agendaDates';
import { useMonthLoading } from './useMonthLoading';

test('the months in view are loaded one after the other, each once until a refresh', async () => {
  const loaded: string[] = [];
  const fetchMonth = (date: Date) => loaded.push(getDayKey(date));
  // Callers start as loading, before anything was asked.
  const { result, rerender } = await renderHook(
    ({ loading }: { loading: boolean }) => useMonthLoading(fetchMonth, loading),
    { initialProps: { loading: true } },
  );
  const days = [new Date(2026, 0, 31), new Date(2026, 1, 28)];
  await act(async () => result.current.showDays(days));
  await act(async () => result.current.showDays(days));
  // A 31st would lead callers, who count months from it, into the wrong one.
  expect(loaded).toEqual(['2026-01-28']);

  await rerender({ loading: false });
  await act(async () => result.current.showDays(days));
  expect(loaded).toEqual(['2026-01-28', '2026-02-28']);

  await act(async () => result.current.refresh());
  expect(loaded).toHaveLength(3);
});
