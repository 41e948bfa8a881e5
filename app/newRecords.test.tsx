import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { headerActionsProvider, type ScreenName, uncheckedScreen } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { businessModules } from './businessModules';

/** Longer than the header waits for its record to settle. */
const SETTLED_MS = 500;

const inventory = { id: 3, statusSelect: 3 };

/** Opens a screen whose header still serves what another menu has opened last. */
async function open(name: ScreenName, actionID: string, params: object) {
  headerActionsProvider.registerModel(actionID, { model: 'db.Another', modelId: 9 });
  const { navigation } = await renderInApp(<Text>The list</Text>, {
    modules: businessModules,
    server: {
      'POST Equipment/9/fetch': () => found({ id: 9 }),
      'POST Product/5/fetch': () => found({ id: 5 }),
    },
    hasHeaders: true,
  });
  await act(() => navigation.navigate(uncheckedScreen(name), params));
}

test('the header of a stored copy has its tools, until a further record takes its place', async () => {
  const copy = { idEquipment: 9, isCreation: true };
  await open('EquipmentFormView', 'intervention_equipment_form', copy);
  await screen.findByLabelText('Mail messages');
  await userEvent.press(screen.getByLabelText('Create'));
  await waitFor(() => expect(screen.queryByLabelText('Mail messages')).toBeNull());
});

test.each<[ScreenName, string, object]>([
  ['EquipmentFormView', 'intervention_equipment_form', { isCreation: true }],
  ['CartLineDetailsScreen', 'sale_cartLine_details', {}],
  ['InventoryLineDetailsScreen', 'stock_inventory_lineDetails', { inventory, productId: 5 }],
  ['ExpenseLineFormScreen', 'hr_expenseLine_details', {}],
  ['TimesheetLineFormScreen', 'hr_timesheetLine_details', { timesheetId: 2 }],
])('a new record on %s has none of the tools of the record before', async (...opened) => {
  await open(...opened);
  await act(() => new Promise((resolve) => setTimeout(resolve, SETTLED_MS)));
  await waitFor(() => expect(screen.queryByLabelText('Mail messages')).toBeNull());
});
