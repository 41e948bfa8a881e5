import { act, renderHook } from '@testing-library/react-native';
import { noteWrite } from '../server/writesUnderWay';
import { useReadHold } from './useReadHold';

test('a read that gets no answer holds a write back for a while, and a write for its whole time', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useReadHold(true));
  const endWrite = noteWrite();
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(result.current).toBe(true);
  endWrite();
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(result.current).toBe(false);
  jest.useRealTimers();
});
