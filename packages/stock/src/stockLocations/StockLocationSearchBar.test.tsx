import { configureStore } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { StockLocationSearchBar } from './StockLocationSearchBar';
import { searchStockLocationsFilter } from './stockLocationApi';
import { stockLocationReducer } from './stockLocationSlice';

jest.mock('./stockLocationApi', () => ({ searchStockLocationsFilter: jest.fn(async () => null) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test.each([
  ['managed: the user is offered their own', true, { id: 7 }],
  ['not managed: the user is offered all', false, null],
])('locations are %s', async (_case, isStockLocationManagementEnabled, expected) => {
  const store = configureStore({
    reducer: {
      appConfig: () => ({ mobileSettings: { isStockLocationManagementEnabled } }),
      scanner: () => ({}),
      cameraScanner: () => ({}),
      stockLocation: stockLocationReducer,
      user: () => ({ user: { workshopStockLocation: { id: 7 } } }),
    },
  });
  await render(
    <Provider store={store}>
      <StockLocationSearchBar scanKey="key" defaultValue={{ id: 1, name: 'Hall A' } as any} />
    </Provider>,
  );
  expect(searchStockLocationsFilter).toHaveBeenLastCalledWith(
    expect.objectContaining({ defaultStockLocation: expected }),
  );
});
