import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { InventoryPlannedDetailsScreen } from './InventoryPlannedDetailsScreen';

const PLANNED = 2;

test.each([
  ['taken', 1],
  ['refused', 0],
])(
  'the description being typed goes before the start: %s, it starts %d times',
  async (end, starts) => {
    const inventory = { id: 1, version: 1, statusSelect: PLANNED, description: 'Hall A' };
    const { requests } = await renderInApp(
      <InventoryPlannedDetailsScreen route={{ params: { inventoryId: 1 } }} />,
      {
        modules: [StockModule],
        server: {
          'POST Inventory/1/fetch': () => found({ ...inventory }),
          'POST Inventory/1': ({ body: { data } }) => {
            if (end === 'refused') throw { status: 409 };
            return found(Object.assign(inventory, data, { version: 2 }));
          },
        },
      },
    );
    await userEvent.press(await screen.findByRole('button', { name: 'Edit' }));
    await userEvent.type(screen.getByPlaceholderText('Description'), ' and B');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Start' })).toBeEnabled());
    await userEvent.press(screen.getByRole('button', { name: 'Start' }));
    const sent = requests.filter(({ url }) => url.includes('update-status'));
    expect(sent.map(({ body }) => body.version)).toEqual(Array(starts).fill(2));
    expect(requests.some(({ body }) => body?.data?.description === 'Hall A and B')).toBe(true);
  },
);
