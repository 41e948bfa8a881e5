import { act, fireEvent, screen } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { SaleModule } from '../saleModule';
import { CartLineDetailsScreen } from './CartLineDetailsScreen';

test('a line that is being removed is not changed as well', async () => {
  const { requests } = await renderInApp(
    <CartLineDetailsScreen route={{ params: { cartLineId: 11 } }} />,
    {
      modules: [SaleModule],
      server: {
        'POST CartLine/11/fetch': () => found({ id: 11, version: 0, qty: '2.00' }),
        'DELETE CartLine/11': () => new Promise(() => {}),
      },
    },
  );
  const validate = await screen.findByRole('button', { name: 'Validate' });
  requests.length = 0;
  // The answer is awaited: a press that waits for it would never end.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Delete' })));
  await fireEvent.press(validate);
  expect(requests.map(({ method }) => method)).toEqual(['DELETE']);
});
