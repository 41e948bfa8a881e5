/*
 * Renders the whole list screen with the HR module against a faked server, and checks what a
 * deletion does to the requests and to the selection, and that a warning follows the state of its
 * line. The server's handlers are functions that run per request, so a test changes the next
 * answer by assigning to a variable that the handler reads.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { ExpenseLinesListScreen } from './ExpenseLinesListScreen';
import { fetchExpenseLine } from './expenseLineActions';

const taxi = { id: 7, version: 1, expenseProduct: { id: 5, name: 'Taxi' } };

test('a line is deleted once, also by a second press before the list is read again', async () => {
  let answer: () => unknown = () => found(taxi);
  const { requests } = await renderInApp(<ExpenseLinesListScreen />, {
    modules: [HrModule],
    server: { 'POST ExpenseLine/search': () => answer(), 'DELETE ExpenseLine/7': () => found() },
  });
  await screen.findByText('Taxi');
  // From here a search stays without an answer, so the deleted line isn't taken off the screen by
  // a new read and the second press still finds its Delete button.
  answer = () => new Promise(() => {});
  await userEvent.press(screen.getByLabelText('Delete'));
  await userEvent.press(screen.getByLabelText('Delete'));
  expect(requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('a selected line that is deleted goes into no report', async () => {
  await renderInApp(<ExpenseLinesListScreen />, {
    modules: [HrModule],
    server: { 'POST ExpenseLine/search': () => found(taxi), 'DELETE ExpenseLine/7': () => found() },
  });
  // The long press starts the selection with ids [7], which enables Add. The deletion must then
  // leave [], with the selection still on: Add stays on the screen but is disabled.
  await userEvent.longPress(await screen.findByText('Taxi'));
  await waitFor(() => expect(screen.getByLabelText('Add')).toBeEnabled());
  await userEvent.press(screen.getByLabelText('Delete'));
  await waitFor(() => expect(screen.getByLabelText('Add')).toBeDisabled());
});

test('a warning goes away with its reason', async () => {
  // The check handler compares by identity: the alert is reported while the variable holds this
  // very object, and no longer once a copy replaces it.
  let line = taxi;
  const { store } = await renderInApp(<ExpenseLinesListScreen />, {
    modules: [HrModule],
    server: {
      'POST ExpenseLine/search': () => found(line),
      'GET expense-line/check/7': () => ({
        object: { checks: line === taxi ? [{ checkType: 'alert', message: 'No receipt' }] : [] },
      }),
    },
  });
  await userEvent.press(await screen.findByLabelText('No receipt'));
  line = { ...taxi, version: 2 };
  // The list is read again through the store without any write, so the changed record alone has to
  // make the warning go.
  await act(() => store.dispatch(fetchExpenseLine({ userId: 1 }) as never));
  await waitFor(() => expect(screen.queryByLabelText('No receipt')).toBeNull());
});
