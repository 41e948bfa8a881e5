/*
 * Checks that the profile shows the user's stock location just when the mobile settings turn
 * location management on.
 */
import { screen } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { UserScreen } from './UserScreen';

const user = { id: 1, workshopStockLocation: { id: 7, name: 'Hall B' } };

// The last column is the number of fields expected to show 'Hall B'; undefined stands for settings
// not loaded yet.
test.each([
  ['where locations are managed', { isStockLocationManagementEnabled: true }, 1],
  ['not where they are not', {}, 0],
  ['not before the settings are there', undefined, 0],
])('the user has a location of their own %s', async (_, mobileSettings, fields) => {
  await renderInApp(<UserScreen />, {
    modules: [StockModule],
    state: { appConfig: { mobileSettings }, user: { user } },
    server: { 'POST User/1/fetch': () => ({ status: 0, data: [user] }) },
  });
  expect(screen.queryAllByDisplayValue('Hall B')).toHaveLength(fields);
});
