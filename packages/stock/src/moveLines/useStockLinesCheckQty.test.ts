import { act, renderHook } from '@testing-library/react-native';
import { checkQuantityApi } from './checkQuantityApi';
import { useStockLinesCheckQty } from './useStockLinesCheckQty';

jest.mock('./checkQuantityApi');

const answers = new Map<number, { resolve: (reply: unknown) => void; reject: () => void }>();
const answer = (lineId: number, check?: object) =>
  act(async () => answers.get(lineId)?.resolve({ data: { object: check } }));

test('a line never shows the check of another one', async () => {
  jest
    .mocked(checkQuantityApi)
    .mockImplementation(
      ({ stockMoveLineId }) =>
        new Promise<any>((resolve, reject) => answers.set(stockMoveLineId, { resolve, reject })),
    );
  const { result, rerender } = await renderHook((id: number | null) => useStockLinesCheckQty(id), {
    initialProps: 1,
  });
  await answer(1, { missingQty: 3 });
  expect(result.current).toEqual({ missingQty: 3 });

  await rerender(2);
  expect(result.current).toBeNull();
  await rerender(3);
  await answer(2, { missingQty: 2 });
  expect(result.current).toBeNull();
  await answer(3, { missingQty: '1.00' });
  expect(result.current).toEqual({ missingQty: '1.00' });

  await rerender(null);
  expect(result.current).toEqual({ missingQty: '1.00' });
  expect(checkQuantityApi).toHaveBeenCalledTimes(3);
});
