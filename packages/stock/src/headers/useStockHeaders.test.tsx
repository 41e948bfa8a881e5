/*
 * Renders the combined header hook over a hand-made state and inspects what it leaves in the
 * shared header provider. One helper builds the state from settings, move status and user code,
 * renders the hook and picks out four registrations. The tests then compare these options, and
 * press one action to see where it navigates.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { headerActionsProvider, initSelections } from '@yav/core';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MODEL } from '../models/MODEL';
import { stock_typeObjects } from '../models/stock_typeObjects';
import { stockReducers } from '../stockReducers';
import { useStockHeaders } from './useStockHeaders';

/**
 * Jest lifts the mock call below above the imports and lets its factory refer to outer variables
 * only if their names start with mock. The object is read when useNavigation runs, by which time
 * it exists.
 */
const mockNavigation = { navigate: jest.fn(), dispatch: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

// The stock types must be known before the hiding rule compares a status with Realized.
beforeAll(() => initSelections(stock_typeObjects));

async function registerWith(mobileSettings: object | undefined, statusSelect = 2, code = 'admin') {
  // The real reducers supply every slice's initial state; the entries after the spread replace the
  // slices that these tests depend on.
  const state = {
    ...configureStore({ reducer: stockReducers }).getState(),
    auth: { userId: 1 },
    user: { user: { id: 1, code } },
    permission: { userId: 1, modelsPermissions: {}, fieldsPermissions: {} },
    appConfig: { mobileSettings },
    product: { productFromId: { id: 5, name: 'Bolt' } },
    customerDelivery: { customerDelivery: { id: 8, statusSelect } },
  };
  // The reducer returns the same state for any action, so nothing dispatched during rendering can
  // change the scenario.
  const store = configureStore({ reducer: () => state });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  await renderHook(useStockHeaders, { wrapper });
  // The provider outlives each render, so the options are read right after the hook has registered
  // them anew.
  return {
    delivery: headerActionsProvider.getHeaderOptions('stock_customerDelivery_details'),
    product: headerActionsProvider.getHeaderOptions('stock_product_details'),
    addLine: headerActionsProvider.getHeaderOptions('stock_customerDelivery_lineList')
      ?.actions?.[0],
    newMove: headerActionsProvider.getHeaderOptions('stock_internalMove_list')?.actions?.[0],
  };
}

test('details screens name their record to the tools of the header', async () => {
  expect(await registerWith(undefined)).toMatchObject({
    delivery: { model: MODEL.StockMove, modelId: 8, disableMailMessages: true },
    product: { model: MODEL.Product, modelId: 5, attachedFileScreenTitle: 'Bolt' },
  });
  // Mail messages are disabled unless the server setting turns them on; the call above, without
  // settings, expects true.
  const { delivery } = await registerWith({ isTrackerMessageEnabled: true });
  expect(delivery?.disableMailMessages).toBe(false);
});

test('a line can be added where the server allows it, until the move is realized', async () => {
  // Passes its arguments straight on, so the status defaults to 2 and the user code to admin.
  const isHidden = async (...given: Parameters<typeof registerWith>) =>
    (await registerWith(...given)).addLine?.hideIf;
  const allowed = { isCustomerDeliveryLineAdditionEnabled: true };
  expect(await isHidden(undefined)).toBe(true);
  expect(await isHidden(allowed, 3)).toBe(true);
  // Setting and status both permit the line here; what hides it is that this user isn't admin and
  // the permissions are empty.
  expect(await isHidden(allowed, 2, 'marie')).toBe(true);
  expect(await isHidden(allowed, 2)).toBe(false);

  const { addLine, newMove } = await registerWith(allowed);
  addLine?.onPress?.();
  expect(mockNavigation.navigate).toHaveBeenCalledWith(
    'CustomerDeliveryLineCreationScreen',
    { customerDelivery: { id: 8, statusSelect: 2 } },
    expect.anything(),
  );
  // The internal move action sets no hiding condition of its own, so it stays visible for admin.
  expect(newMove?.hideIf).toBe(false);
});
