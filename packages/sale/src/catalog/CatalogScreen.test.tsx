import { screen, userEvent } from '@testing-library/react-native';
import { Toast } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { SaleModule } from '../saleModule';
import { CatalogScreen } from './CatalogScreen';

test('a product that never reaches a cart, as none can be read, is told as lost', async () => {
  await renderInApp(
    <>
      <CatalogScreen />
      <Toast />
    </>,
    {
      modules: [SaleModule],
      server: {
        'POST Product/search': () => found({ id: 21, name: 'Helmet' }),
        'POST Cart/search': () => Promise.reject(new Error('No network')),
      },
    },
  );
  await userEvent.press(await screen.findByRole('button', { name: 'Add one' }));
  expect(await screen.findByText('Your last entry was not saved.')).toBeTruthy();
});
