/*
 * Renders the list of reports against a faked server and checks whose reports are searched, who
 * may validate, and that lists and totals are read again after a write. The recorded requests
 * serve as evidence where the screen alone can't tell, such as for the criteria of a search.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { found, renderInApp } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { ExpenseListScreen } from './ExpenseListScreen';

/**
 * The base for all tests: status 2 offers the validation to a manager, the sending tests override
 * it with 1, and the reread after a validation answers 3.
 */
const waiting = {
  id: 4,
  version: 2,
  statusSelect: 2,
  expenseSeq: 'EXP4',
  employee: { name: 'Tom' },
};

/**
 * The stored user record has the id 1 in every case. With 9 the signed-in user and that record
 * differ, with 1 they match.
 */
const open = (userId: number) =>
  renderInApp(<ExpenseListScreen />, {
    modules: [HrModule],
    state: {
      auth: { userId },
      user: { user: { id: 1, code: 'admin', employee: { hrManager: true } } },
    },
    server: {
      'POST Expense/search': () => ({ status: 0, data: [waiting], total: 1 }),
      'POST Expense/4/fetch': () => ({ status: 0, data: [{ ...waiting, statusSelect: 3 }] }),
    },
  });

test("the last user's record names nobody's reports, and gives no right to validate", async () => {
  const { requests } = await open(9);
  await screen.findByText('EXP4');
  const searches = requests.filter(({ url }) => url.includes('Expense/search'));
  // 1 is the id of the stored record, which must not end up in a search made for user 9.
  expect(JSON.stringify(searches.map(({ body }) => body))).not.toContain('"value":1');
  // A single search means that only the own reports were asked for, not those to validate.
  expect(searches).toHaveLength(1);
  expect(screen.queryByText('To validate')).toBeNull();
});

test('a validation reads the list again for the name that is in its search', async () => {
  const { requests } = await open(1);
  await fireEvent.press(await screen.findByText('To validate'));
  await fireEvent.changeText(await screen.findByPlaceholderText('Employee'), 'Tom');
  await screen.findByText('EXP4');
  await userEvent.press(screen.getByLabelText('Validate'));

  const sent = requests.map(({ url }) => url);
  // Only the requests from the validation onwards count, because searches for the same name were
  // already sent while it was typed.
  const validation = sent.findIndex((url) => url.includes('expense/validate/4'));
  expect(requests[validation].body).toEqual({ version: 2 });
  const [search] = requests.slice(validation).filter(({ url }) => url.includes('Expense/search'));
  expect(JSON.stringify(search.body)).toContain('"value":"Tom"');
});

test('a report that the manager sends himself joins those that wait for him', async () => {
  // Read at each search, so the 2 can reach the screen only if the list is searched again after
  // the sending has changed it.
  let total = 1;
  await renderInApp(<ExpenseListScreen />, {
    modules: [HrModule],
    state: { user: { user: { id: 1, code: 'admin', employee: { hrManager: true } } } },
    server: {
      'POST Expense/search': () => ({ status: 0, data: [{ ...waiting, statusSelect: 1 }], total }),
      'PUT expense/send/4': () => {
        total = 2;
        return { codeStatus: 200 };
      },
    },
  });
  await userEvent.press(await screen.findByLabelText('Send'));
  expect(await screen.findByText('2')).toBeTruthy();
});

test('while one report is being sent, the next can be', async () => {
  // Both reports are drafts. The sending never gets an answer, so the first is still under way
  // when the second is pressed.
  const draft = { ...waiting, statusSelect: 1 };
  const { requests } = await renderInApp(<ExpenseListScreen />, {
    modules: [HrModule],
    server: {
      'POST Expense/search': () => found(draft, { ...draft, id: 5, expenseSeq: 'EXP5' }),
      'PUT expense/send': () => new Promise(() => {}),
    },
  });
  // The buttons are looked up afresh on each round, and index 1 exists only if the first report's
  // button is still there.
  for (const index of [0, 1]) {
    await userEvent.press((await screen.findAllByLabelText('Send'))[index]);
  }
  expect(requests.filter(({ url }) => url.includes('expense/send'))).toHaveLength(2);
});
