import { act, renderHook } from '@testing-library/react-native';
import { useLatestLoad } from './useLatestLoad';

test('the newest load counts, whichever answer comes last', async () => {
  const answers: ((value: string) => void)[] = [];
  const failures: ((cause: Error) => void)[] = [];
  const fetch = () =>
    new Promise<string>((resolve, reject) => {
      answers.push(resolve);
      failures.push(reject);
    });
  const { result } = await renderHook(() => useLatestLoad(fetch, 'nothing'));
  const fetchAgain = result.current.load;
  expect(result.current).toMatchObject({ loaded: 'nothing', isLoading: true });

  await act(async () => void fetchAgain());
  await act(async () => answers[1]('new'));
  await act(async () => answers[0]('old'));
  expect(result.current).toMatchObject({ loaded: 'new', isLoading: false });

  await act(async () => void fetchAgain());
  await act(async () => failures[2](new Error('offline')));
  expect(result.current).toMatchObject({ loaded: 'nothing', isLoading: false });
});
