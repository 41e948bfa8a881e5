import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@yav/core/testing';
import { HrModule } from '../hrModule';
import { ExpenseAddPopup } from './ExpenseAddPopup';

test('a draft that somebody else has changed takes the lines at the second try', async () => {
  let version = 1;
  const { requests, getRoute } = await renderInApp(
    <ExpenseAddPopup visible selectedItems={[7]} onClose={() => {}} />,
    {
      modules: [HrModule],
      server: {
        'POST Expense/search': () => ({
          status: 0,
          data: [{ id: 4, version, expenseSeq: 'EXP4' }],
        }),
        'PUT expense/add-line/4': ({ body }) =>
          body.version === version ? { codeStatus: 200 } : Promise.reject({ status: 409 }),
      },
    },
  );
  await userEvent.press(await screen.findByLabelText('Expense'));
  await userEvent.press(await screen.findByText('EXP4'));
  version = 2;
  await userEvent.press(screen.getByLabelText('Add'));
  expect(getRoute().name).toBe('TestedScreen');
  await userEvent.press(screen.getByLabelText('Add'));
  const additions = requests.filter(({ url }) => url.includes('add-line'));
  expect(additions.map(({ body }) => body.version)).toEqual([1, 2]);
  expect(getRoute().name).toBe('ExpenseListScreen');
});
