/*
 * Drives a form with one number field through the app: an unreadable number is held back with an
 * error, then a negative one is written and the screen is left. The save is a real server action
 * with only its fetch function mocked, so the calls of `write` show what would be sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@yav/ui';
import type { Module } from '../modules/Module';
import { createServerAction } from '../store/createServerAction';
import { renderInApp } from '../testing/renderInApp';
import { FormScreen } from './FormScreen';

jest.mock('../../../ui/src/platform/selectText', () => ({ selectText: jest.fn() }));
jest.mock('../device/showToastMessage');

const write = jest.fn(async (_line: object) => ({ status: 200, data: { status: 0, data: [] } }));
const saveLine = createServerAction<object>('line/save', {
  fetchFunction: write,
  action: 'Base_SliceAction_UpdateRecord',
});
const line = { id: 3, amount: 1 };
const LineForm = () => (
  <FormScreen
    formKey="line"
    record={line}
    actions={[{ key: 'save', type: 'update', write: (edited) => saveLine(edited) }]}
  />
);
const lines: Module = {
  name: 'lines',
  models: {
    formsRegister: { line: { fields: { amount: { type: 'number', titleKey: 'Base_Search' } } } },
  },
  screens: { LineForm: { title: 'Base_Search', component: LineForm } } as Module['screens'],
};

test('a press saves the negative number still being typed, and closes the screen', async () => {
  const { navigation, getRoute } = await renderInApp(<Text>Lines</Text>, { modules: [lines] });
  await act(async () => navigation.navigate('LineForm'));
  await fireEvent(screen.getByLabelText('Search'), 'focus');
  const save = screen.getByLabelText('Save');
  // `fireEvent.press` alone sends no `touchStart`, so the touch that precedes a real press is
  // fired first.
  const pressSave = async () => {
    await fireEvent(save, 'touchStart', { target: {}, nativeEvent: {} });
    await fireEvent.press(save);
  };
  // Two decimal points make this no number. The text stays as typed, to be corrected, and nothing
  // is sent.
  await fireEvent.changeText(screen.getByLabelText('Search'), '124.00.5');
  await pressSave();
  expect(screen.getAllByText('Search must be a number')).toHaveLength(2);
  expect(screen.getByLabelText('Search').props.value).toBe('124.00.5');
  expect(write).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByLabelText('Search'), '-7');
  // The phone's decimal pad neither has nor takes a minus sign.
  expect(screen.getByLabelText('Search').props.keyboardType).toBe('numeric');

  // The test fires no blur: the press itself has to commit -7 before the record is read.
  await pressSave();
  await waitFor(() => expect(getRoute().name).toBe('TestedScreen'));
  // Comparing all calls also proves that the refused press sent nothing later.
  expect(write.mock.calls).toEqual([[{ id: 3, amount: -7 }]]);
});
