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
