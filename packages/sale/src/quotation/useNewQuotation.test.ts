import { act, renderHook } from '@testing-library/react-native';
import { useNewQuotation } from './useNewQuotation';

const BIKE = { id: 1, name: 'Bike', unit: { id: 9, name: 'Piece' } };
const BELL = { id: 2, name: 'Bell' };

/** The lines as they go out: by product, in the order of their first choice. */
async function compose() {
  const { result } = await renderHook(useNewQuotation);
  const run = (step: (quotation: ReturnType<typeof useNewQuotation>) => void) =>
    act(async () => step(result.current));
  return {
    result,
    run,
    add: async (product: typeof BIKE | typeof BELL, qty: number) => {
      await run(({ takeProduct }) => takeProduct(product));
      await run(({ setQty }) => setQty(qty));
      await run(({ addProduct }) => addProduct());
    },
    getLines: () => result.current.lines.map(({ id, qty }) => [id, qty]),
  };
}

test('more of a product adds to its line, an edited quantity replaces it', async () => {
  const { run, add, getLines } = await compose();
  await add(BIKE, 0.1);
  await add(BELL, 1.5);
  await add(BIKE, 0.2);
  await add(BELL, 0);
  expect(getLines()).toEqual([
    [1, 0.3],
    [2, 1.5],
  ]);

  await run(({ editLine }) => editLine(1));
  await run(({ setQty }) => setQty(4));
  await run(({ addProduct }) => addProduct());
  expect(getLines()).toEqual([
    [1, 4],
    [2, 1.5],
  ]);
});

test('the cross ends the edition, and so does the removal of the line', async () => {
  const { result, run, add, getLines } = await compose();
  await add(BIKE, 2);
  await run(({ editLine }) => editLine(1));
  await run(({ cancelProduct }) => cancelProduct());
  await add(BIKE, 3);
  expect(getLines()).toEqual([[1, 5]]);

  await run(({ editLine }) => editLine(1));
  await run(({ keepLines }) => keepLines([]));
  expect(result.current).toMatchObject({ lines: [], inHand: null });
});
