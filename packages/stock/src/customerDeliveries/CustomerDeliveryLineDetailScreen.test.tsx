/*
 * Checks that a slow second read of a line does not overwrite what the user types meanwhile. The
 * product needs a tracking number, so the test first adds one, which makes the screen read the
 * line again. That read is held open while 3 is typed, then answered, and Validate must send the
 * typed 3 with the new version.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { StockModule } from '../stockModule';
import { CustomerDeliveryLineDetailScreen } from './CustomerDeliveryLineDetailScreen';

const PLANNED = 2;
const delivery = { id: 1, version: 1, stockMoveSeq: 'DEL1', statusSelect: PLANNED };
const product = { id: 7, name: 'Frame', trackingNumberConfiguration: { id: 1 } };
const number = { id: 40, trackingNumberSeq: 'LOT-7' };

test('a quantity typed while the line is read again stays, and is what Validate sends', async () => {
  // Acts as the server's copy: the write below replaces it, and later reads answer with the new
  // one.
  let line: object = { id: 5, version: 1, qty: '4.00', realQty: '0.00', product };
  // Replaced once a slow read starts, so calling it before then does nothing.
  let answerRead = () => {};
  let isSlow = false;
  const readLine = () =>
    isSlow
      ? new Promise((resolve) => {
          // The line is looked up when the answer is given, not when the read was asked for.
          answerRead = () => resolve({ status: 0, data: [line] });
        })
      : { status: 0, data: [line] };

  const { requests } = await renderInApp(
    <CustomerDeliveryLineDetailScreen
      route={{ params: { customerDelivery: delivery, customerDeliveryLineId: 5 } }}
    />,
    {
      modules: [StockModule],
      server: {
        'POST StockMoveLine/5/fetch': readLine,
        'POST TrackingNumber/search': () => ({ status: 0, data: [number] }),
        'POST StockMoveLine/5': () => {
          // Raises the version from 1 to 2, as a saved change would, so the final check can tell a
          // stale line from a fresh one.
          line = { ...line, version: 2, trackingNumber: number };
          return { status: 0, data: [line] };
        },
      },
    },
  );
  await fireEvent.changeText(await screen.findByPlaceholderText('Tracking number'), 'LOT-7');
  // Switched on only after the first read, which has to answer at once for the screen to show.
  isSlow = true;
  await userEvent.press(await screen.findByText('Add'));

  const quantity = await screen.findByLabelText('Picked quantity');
  await fireEvent(quantity, 'focus');
  await fireEvent.changeText(quantity, '3');
  await act(async () => answerRead());
  expect(quantity.props.value).toBe('3');
  await fireEvent(quantity, 'blur');
  await userEvent.press(await screen.findByText('Validate'));

  // Version 2 exists only since the number was added, while the read line still says 0.00 for the
  // quantity, so 3 can come only from the typing.
  const [{ body }] = requests.filter(({ method }) => method === 'PUT');
  expect(body).toMatchObject({ version: 2, realQty: 3 });
});
