import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { Screen } from '@yav/ui';
import { StockModule } from '../stockModule';

const inventory = { id: 2, version: 5, inventorySeq: 'INV2', statusSelect: 3 };
const bell = { id: 7, version: 1, name: 'Bell' };

type Params = { inventoryLineId?: number; productId: number };
type Script = NonNullable<Parameters<typeof renderInApp>[1]>;

async function openLine(params: Params, { server, state }: Pick<Script, 'server' | 'state'> = {}) {
  const app = await renderInApp(<Screen />, {
    modules: [StockModule],
    state,
    server: { 'POST Product/7/fetch': () => ({ status: 0, data: [bell] }), ...server },
  });
  await act(async () =>
    app.navigation.navigate('InventoryLineDetailsScreen', { inventory, ...params }),
  );
  return app;
}

const typeQuantity = async (text: string) => {
  const field = await screen.findByLabelText('Physical quantity');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, text);
  await fireEvent(field, 'blur');
  return field;
};

test('a refused count stays typed and goes out again with the newest version', async () => {
  let line = { id: 5, version: 1, product: bell, currentQty: 4, realQty: null, description: 'Old' };
  let isRefused = true;
  const { requests, getRoute } = await openLine(
    { inventoryLineId: 5, productId: 7 },
    {
      server: {
        'POST InventoryLine/5/fetch': () => ({ status: 0, data: [line] }),
        'PUT inventory-line/5': () => {
          if (!isRefused) return { codeStatus: 200 };
          isRefused = false;
          line = { ...line, version: 2, description: 'By somebody else' };
          return Promise.reject({ status: 409 });
        },
      },
    },
  );
  const quantity = await typeQuantity('3');
  await userEvent.press(screen.getByLabelText('Edit'));
  // Not confirmed with the check icon: it counts as it stands.
  await fireEvent.changeText(screen.getByLabelText('Description'), 'Two are scratched');
  await userEvent.press(screen.getByText('Save'));
  expect(quantity.props.value).toBe('3.00');
  expect(getRoute().name).toBe('InventoryLineDetailsScreen');

  await userEvent.press(screen.getByText('Save'));
  expect(
    requests.filter(({ url }) => url.endsWith('inventory-line/5')).map(({ body }) => body),
  ).toEqual([
    { version: 1, realQty: 3, description: 'Two are scratched' },
    { version: 2, realQty: 3, description: 'Two are scratched' },
  ]);
  expect(getRoute().name).toBe('TestedScreen');
});

test('a new line is that of the product picked, whatever line and product the store holds', async () => {
  const { requests } = await openLine(
    { productId: 7 },
    {
      state: {
        inventoryLine: { inventoryLine: { id: 9, version: 1, realQty: 80 } },
        product: { productFromId: { id: 8, version: 1, name: 'Variant' } },
        inventory: { inventory: { ...inventory, version: 6 } },
      },
    },
  );
  await typeQuantity('2');
  await userEvent.press(screen.getByLabelText('Edit'));
  await fireEvent.changeText(screen.getByLabelText('Locker'), 'S-07');
  await userEvent.press(screen.getByText('Add'));
  expect(requests.find(({ url }) => url.endsWith('inventory-line/'))?.body).toEqual({
    inventoryId: 2,
    inventoryVersion: 6,
    productId: 7,
    trackingNumberId: null,
    rack: 'S-07',
    realQty: 2,
  });
});

test.each([
  { status: 3, button: 'Save' },
  { status: 4, button: 'Check' },
  { status: 5, button: null },
])('at status $status the button is $button', async ({ status, button }) => {
  await openLine(
    { inventoryLineId: 5, productId: 7 },
    {
      state: { inventory: { inventory: { ...inventory, statusSelect: status } } },
      server: {
        'POST InventoryLine/5/fetch': () => ({
          status: 0,
          data: [{ id: 5, version: 1, product: bell, currentQty: 4, realQty: 2 }],
        }),
      },
    },
  );
  await screen.findByText('Bell');
  const shown = ['Save', 'Check', 'Add'].filter((title) => screen.queryByText(title));
  expect(shown).toEqual(button ? [button] : []);
});
