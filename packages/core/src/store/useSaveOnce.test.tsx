import { act, renderHook } from '@testing-library/react-native';
import { useSaveOnce } from './useSaveOnce';

test.each([
  ['done', 1],
  ['refused', 0],
])('after a write that is %s the screen moves on %d times', async (outcome, times) => {
  let answer: (completed: unknown) => void = () => {};
  const write = jest.fn(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const afterSuccess = jest.fn();
  const { result } = await renderHook(() => useSaveOnce(write, afterSuccess));

  await act(async () => {
    void result.current.save();
    void result.current.save();
  });
  expect(write).toHaveBeenCalledTimes(1);
  expect(result.current.isSaving).toBe(true);

  await act(async () => answer({ meta: { outcome } }));
  expect(afterSuccess).toHaveBeenCalledTimes(times);
  expect(result.current.isSaving).toBe(false);
});
