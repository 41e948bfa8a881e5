import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import { changeDefaultStockLocation } from '@yav/core';
import { Provider } from 'react-redux';
import { stockLocationReducer } from '../stockLocations/stockLocationSlice';
import { UserScreen } from './UserScreen';

jest.mock('@yav/core', () => ({
  ...jest.requireActual('@yav/core'),
  UserScreen: ({ children }: any) => children,
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

async function openScreen(mobileSettings?: object) {
  const user = { user: { workshopStockLocation: { id: 7, name: 'Hall B' } } };
  const store = configureStore({
    reducer: {
      appConfig: () => ({ mobileSettings }),
      scanner: () => ({}),
      cameraScanner: () => ({}),
      stockLocation: stockLocationReducer,
      user: (state = user, action) =>
        changeDefaultStockLocation.match(action)
          ? { user: { workshopStockLocation: action.payload.newStockLocation } }
          : state,
    },
  });
  await render(
    <Provider store={store}>
      <UserScreen />
    </Provider>,
  );
  return (store.getState() as any).user.user.workshopStockLocation;
}

test('the user has a location of their own only where locations are managed', async () => {
  expect(await openScreen({ isStockLocationManagementEnabled: true })).toMatchObject({ id: 7 });
  expect(screen.getByDisplayValue('Hall B')).toBeTruthy();

  await screen.unmount();
  expect(await openScreen()).toBeNull();
  expect(screen.queryByPlaceholderText('Stock_StockLocation')).toBeNull();
});
