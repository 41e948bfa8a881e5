import { screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { UserScreen } from './UserScreen';

const user = { id: 1, workshopStockLocation: { id: 7, name: 'Hall B' } };

async function openScreen(mobileSettings?: object) {
  const { store } = await renderInApp(<UserScreen />, {
    modules: [StockModule],
    state: { appConfig: { mobileSettings }, user: { user } },
    server: { 'POST User/1/fetch': () => ({ status: 0, data: [user] }) },
  });
  return store.getState().user.user.workshopStockLocation;
}

test('the user has a location of their own only where locations are managed', async () => {
  expect(await openScreen({ isStockLocationManagementEnabled: true })).toMatchObject({ id: 7 });
  expect(screen.getByDisplayValue('Hall B')).toBeTruthy();

  await screen.unmount();
  expect(await openScreen({})).toBeNull();
  expect(screen.queryByPlaceholderText('Stock location')).toBeNull();
});

test('the location waits for settings that come late', async () => {
  expect(await openScreen()).toMatchObject({ id: 7 });
  expect(screen.queryByPlaceholderText('Stock location')).toBeNull();
});
