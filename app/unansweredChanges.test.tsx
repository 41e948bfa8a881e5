import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ScreenName, uncheckedScreen } from '@yav/core';
import { found, renderInApp } from '@yav/core/testing';
import { Text } from '@yav/ui';
import { businessModules } from './businessModules';

/** Longer than a screen that comes to the front reads its record, and rests its buttons. */
const SETTLED_MS = 1000;

const chain = { id: 7, name: 'Chain', fullName: 'Chain' };
const tracked = { ...chain, id: 8, trackingNumberConfiguration: { id: 1 } };
const line = { id: 5, version: 1, qty: '4.00', realQty: '2.00', product: chain };
const order = { id: 1, version: 1, statusSelect: 4, wasteProdProductList: [{ id: 1 }] };
const waste = { id: 1, version: 1, product: { id: 2, fullName: 'Spoke' }, qty: 1 };
const expense = { id: 1, version: 1, statusSelect: 1, expenseSeq: 'EXP1' };
const wheel = { id: 11, fullName: 'Wheel' };

const server = {
  'POST StockMove/1/fetch': () => found({ id: 1, version: 1, statusSelect: 2 }),
  'POST StockMoveLine/search': () => found(line),
  'POST StockMoveLine/5/fetch': () => found(line),
  'POST StockCorrection/1/fetch': () =>
    found({
      ...{ id: 1, version: 1, statusSelect: 1, realQty: 1 },
      ...{ product: tracked, stockCorrectionReason: { id: 3, name: 'Lost' } },
    }),
  'POST Product/8/fetch': () => found(tracked),
  'POST TrackingNumber/search': () => found({ id: 9, trackingNumberSeq: 'TN9', product: tracked }),
  'POST ManufOrder/1/fetch': () => found(order),
  'POST consumed-products/fetch': () => ({
    object: { productList: [{ productName: 'Spoke', realQty: 2, stockMoveLineId: 5 }] },
  }),
  'POST ProdProduct/search': () => found(waste),
  'POST ProdProduct/1/fetch': () => found(waste),
  'POST Expense/search': () => found(expense),
  'POST Expense/1/fetch': () => found(expense),
  'POST ExpenseLine/search': () =>
    found({
      ...{ id: 6, version: 1, expenseDate: '2026-03-02', comments: 'Lunch', totalAmount: '14.90' },
      ...{ expenseProduct: { id: 5, name: 'Meal' }, expense },
    }),
  'POST ControlEntry/1/fetch': () => found({ id: 1, version: 1, statusSelect: 2 }),
  'POST ControlEntrySample/search': () => found(wheel),
  'POST ControlEntryPlanLine/search': () => found({ id: 1, version: 0, controlEntrySample: wheel }),
  'POST ControlEntryPlanLine/1/fetch': () =>
    found({ id: 1, version: 0, controlEntrySample: wheel }),
  'GET ControlEntryPlanLine/1': () => found({ id: 1, version: 0 }),
  'POST MetaJsonField/search': () =>
    found({ id: 5, name: 'remark', title: 'Remark', type: 'string', modelField: 'entryAttrs' }),
};

const BACK = 'back';

async function press(name: string) {
  const [field] = screen.queryAllByPlaceholderText(name);
  if (field) return fireEvent(field, 'focus');
  const target = screen.queryAllByRole('button', { name }).at(-1);
  await userEvent.press(target ?? screen.getAllByText(name).at(-1)!);
}

type Place = [end: string, ScreenName, params: object, presses: string[], written: string];

test.each<Place>([
  [
    'Realize',
    'CustomerDeliveryDetailScreen',
    { customerDeliveryId: 1 },
    ['Chain', 'Validate', BACK],
    'PUT stock-move-line/5',
  ],
  [
    'Realize',
    'SupplierArrivalDetailsScreen',
    { supplierArrivalId: 1 },
    ['Split'],
    'PUT stock-move-line/split',
  ],
  [
    'Validate',
    'StockCorrectionDetailsScreen',
    { stockCorrectionId: 1 },
    ['Tracking number', 'TN9', 'Add'],
    'POST StockCorrection/1',
  ],
  [
    'Finish',
    'ManufacturingOrderDetailsScreen',
    { manufacturingOrderId: 1 },
    ['Consumed products', 'Increment quantity', BACK],
    'PUT update-product-qty',
  ],
  [
    'Declare',
    'WasteProductListScreen',
    { manufOrder: order },
    ['Spoke', 'Save', BACK],
    'PUT waste-product/1',
  ],
  ['Send', 'ExpenseDetailsScreen', { idExpense: 1 }, ['Edit', 'Save', BACK], 'PUT expense-line'],
  ['Send', 'ExpenseListScreen', {}, ['EXP1', 'Edit', 'Save', BACK, BACK], 'PUT expense-line'],
  [
    'Mark as completed',
    'ControlEntryDetailsScreen',
    { controlEntryId: 1 },
    ['Wheel', 'Save', BACK],
    'POST ControlEntryPlanLine',
  ],
])('"%s" on %s waits for the change before it', async (end, name, params, presses, written) => {
  let refuse = () => {};
  const { navigation } = await renderInApp(<Text>The list</Text>, {
    modules: businessModules,
    state: { appConfig: { mobileSettings: { isStockCorrectionValidationEnabled: true } } },
    server: {
      ...server,
      [written]: () =>
        new Promise((_, reject) => {
          refuse = () => reject({ status: 409 });
        }),
    },
  });
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, SETTLED_MS)));
  await act(() => navigation.navigate(uncheckedScreen(name), params));
  await settle();
  for (const step of presses) {
    if (step === BACK) await act(async () => navigation.goBack());
    else await press(step);
    await settle();
  }
  expect(screen.getByRole('button', { name: end })).toBeDisabled();
  await act(async () => refuse());
  await waitFor(() => expect(screen.getByRole('button', { name: end })).toBeEnabled());
});
