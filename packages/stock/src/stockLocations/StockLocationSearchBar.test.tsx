import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { StockLocationSearchBar } from './StockLocationSearchBar';
import { searchStockLocationsFilter } from './stockLocationApi';

jest.mock('./stockLocationApi', () => ({ searchStockLocationsFilter: jest.fn(async () => null) }));

test.each([
  ['managed: the user is offered their own', true, { id: 7 }],
  ['not managed: the user is offered all', false, null],
])('locations are %s', async (_case, isStockLocationManagementEnabled, expected) => {
  await renderInApp(<StockLocationSearchBar scanKey="key" defaultValue={{ id: 1 } as any} />, {
    modules: [StockModule],
    state: {
      appConfig: { mobileSettings: { isStockLocationManagementEnabled } },
      user: { user: { id: 1, workshopStockLocation: { id: 7 } } },
    },
  });
  expect(searchStockLocationsFilter).toHaveBeenLastCalledWith(
    expect.objectContaining({ defaultStockLocation: expected }),
  );
});

test('back from a screen that offered other locations, the field offers its own again', async () => {
  const HALL = { id: 1, name: 'Hall' };
  const SHELF = { id: 2, name: 'Shelf' };
  const search = searchStockLocationsFilter as jest.Mock;
  search.mockImplementation(async ({ defaultStockLocation }) => ({
    data: { status: 0, data: [defaultStockLocation ? SHELF : HALL] },
  }));
  const { navigation } = await renderInApp(<StockLocationSearchBar scanKey="key" />, {
    modules: [StockModule],
    state: { appConfig: { stock: { isManageStockLocationOnStockMoveLine: true } } },
  });
  const delivery = { id: 5, version: 1, statusSelect: 2, fromStockLocation: SHELF };
  await act(async () =>
    navigation.navigate('CustomerDeliveryLineCreationScreen', { customerDelivery: delivery }),
  );
  await act(async () => navigation.goBack());
  await fireEvent(screen.getByPlaceholderText('Stock location'), 'focus');
  expect(await screen.findByText('Hall')).toBeTruthy();
  expect(screen.queryByText('Shelf')).toBeNull();
});
