/*
 * Walks through the whole path of a picker: the list, a delivery, its line, a typed quantity,
 * Validate and back to the delivery. It starts from the list screen alone and reaches the others
 * by pressing, so the route names and params of the module are tested along with the screens.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { CustomerDeliveryListScreen } from './CustomerDeliveryListScreen';

const PLANNED = 2;
const delivery = { id: 1, version: 1, stockMoveSeq: 'DEL1', statusSelect: PLANNED };
const product = { id: 7, name: 'Chain', fullName: '[CHN] Chain' };

test('from the list to a delivery, to its line, to a saved quantity and back', async () => {
  // Has no tracking number setup on its product, so Validate is there without adding a number
  // first.
  const line = { id: 5, version: 1, qty: '4.00', realQty: '0.00', product };
  // Searches and single reads are answered in the same shape here: a list of one record with its
  // total.
  const found = (record: object) => () => ({ status: 0, data: [record], total: 1 });
  const { requests, getRoute } = await renderInApp(<CustomerDeliveryListScreen />, {
    modules: [StockModule],
    server: {
      'POST StockMove/search': found(delivery),
      'POST StockMove/1/fetch': found(delivery),
      'POST StockMoveLine/search': found(line),
      'POST StockMoveLine/5/fetch': found(line),
      'PUT stock-move-line/5': () => ({ codeStatus: 200, object: { id: 5 } }),
    },
  });
  await userEvent.press(await screen.findByText('DEL1'));
  await userEvent.press(await screen.findByText('[CHN] Chain'));
  const quantity = await screen.findByLabelText('Picked quantity');
  // The field is focused before typing and left after it, as a user would do, before Validate is
  // pressed.
  await fireEvent(quantity, 'focus');
  await fireEvent.changeText(quantity, '3');
  await fireEvent(quantity, 'blur');
  await userEvent.press(screen.getByText('Validate'));

  // The typed text '3' has to arrive as the number 3.
  expect(requests.find(({ method }) => method === 'PUT')?.body).toMatchObject({ realQty: 3 });
  // Saving must lead back to the details of delivery 1, with only its id in the params.
  expect(getRoute()).toMatchObject({
    name: 'CustomerDeliveryDetailScreen',
    params: { customerDeliveryId: 1 },
  });
});
