import { screen } from '@testing-library/react-native';
import { useActiveScreen } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from 'react-native';
import { SaleModule } from '../saleModule';
import { SaleOrderLineDetailsScreen } from './SaleOrderLineDetailsScreen';

const ShownContext = () => <Text testID="context">{JSON.stringify(useActiveScreen())}</Text>;

test('a line shows with its own order, and its product can go into the cart only then', async () => {
  let answer = (_: object) => {};
  const line = new Promise<object>((resolve) => {
    answer = resolve;
  });
  await renderInApp(
    <>
      <SaleOrderLineDetailsScreen route={{ params: { saleOrderId: 4, saleOrderLineId: 41 } }} />
      <ShownContext />
    </>,
    {
      modules: [SaleModule],
      // Another drawer entry shows these.
      state: {
        sale_saleOrder: { saleOrder: { id: 3, saleOrderSeq: 'SO3' } },
        sale_saleOrderLine: { saleOrderLine: { id: 31, product: { id: 999 } } },
      } as object,
      server: {
        'POST SaleOrder/4/fetch': () =>
          found({ id: 4, saleOrderSeq: 'SO4', inAti: true, currency: { id: 1, symbol: '£' } }),
        'POST SaleOrderLine/41/fetch': () => line,
      },
    },
  );
  expect(screen.getByTestId('context').props.children).not.toMatch(/999/);

  answer(found({ id: 41, qty: '2.50', inTaxTotal: '30.00', product: { id: 5, name: 'Bell' } }));
  await screen.findByText('SO4');
  expect(await screen.findByText('30.00 £')).toBeTruthy();
  expect(screen.getByText('Total A.T.I.')).toBeTruthy();
  expect(screen.getByTestId('context').props.children).toMatch(/Product","id":5/);
});
