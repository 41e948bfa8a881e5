import { renderHook, waitFor } from '@testing-library/react-native';
import { mergeModuleModels } from '@yav/core';
import { QualityModule } from '../QualityModule';
import { useControlProgress } from './useControlProgress';

const [NOT_CONTROLLED, COMPLIANT, NOT_COMPLIANT] = [1, 2, 3];

const replyWith = (results: number[]) => async () => ({
  data: { data: results.map((resultSelect) => ({ resultSelect })) },
});

test.each([
  ['some are open', replyWith([COMPLIANT, NOT_CONTROLLED, NOT_COMPLIANT, COMPLIANT]), 75],
  ['there are none', replyWith([]), 0],
  ['it could not be read again', () => Promise.reject(new Error('offline')), 100],
])('the progress when %s', async (_, reply, expected) => {
  mergeModuleModels([QualityModule]);
  let search = jest.fn(replyWith([COMPLIANT]));
  const { result, rerender } = await renderHook(
    ({ occasion }: { occasion: number }) => useControlProgress(search, 7, occasion),
    { initialProps: { occasion: 1 } },
  );
  await waitFor(() => expect(result.current.progress).toBe(100));
  search = jest.fn(reply);
  await rerender({ occasion: 2 });
  await waitFor(() => expect(search).toHaveBeenCalled());
  await waitFor(() => expect(result.current.progress).toBe(expected));
});
