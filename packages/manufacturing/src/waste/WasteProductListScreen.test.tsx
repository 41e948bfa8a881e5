import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { ManufacturingModule } from '../manufacturingModule';
import { WasteProductListScreen } from './WasteProductListScreen';

const IN_PROGRESS = 4;
const order = {
  id: 7,
  version: 3,
  manufOrderSeq: 'MO7',
  statusSelect: IN_PROGRESS,
  wasteProdProductList: [{ id: 1 }],
};
const move = { id: 9, stockMoveSeq: 'WST9' };
const refusal = { status: -1, data: { title: 'Waste', message: 'Locked' } };

test.each([
  ['declared', { status: 0 }, move, false],
  ['answered without a stock move', { status: 0 }, null, true],
  ['refused', refusal, null, true],
  ['answered with another status', { status: 4 }, null, true],
  ['declared by somebody else', refusal, move, false],
])('waste that is %s', async (_, reply, wasteStockMove, isOfferedAgain) => {
  let isSent = false;
  const { requests } = await renderInApp(
    <WasteProductListScreen route={{ params: { manufOrder: order } }} />,
    {
      modules: [ManufacturingModule],
      server: {
        'POST ManufOrder/7/fetch': () => ({
          status: 0,
          data: [{ ...order, wasteStockMove: isSent ? wasteStockMove : null }],
        }),
        'POST ProdProduct/search': () => ({
          status: 0,
          data: [{ id: 1, product: { id: 2, fullName: 'Spoke' }, qty: 1 }],
        }),
        'POST ws/action/': () => {
          isSent = true;
          return reply;
        },
      },
    },
  );
  await screen.findByText('Spoke');
  await userEvent.press(screen.getByRole('button', { name: 'Declare' }));
  await userEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(screen.queryByRole('button', { name: 'Declare' }) !== null).toBe(isOfferedAgain);
  expect(requests.filter(({ url }) => url.includes('ws/action'))).toHaveLength(1);
});
