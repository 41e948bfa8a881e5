import { fireEvent, render, screen } from '@testing-library/react-native';
import { INPUT_CHANGE_TYPE, NumberChevronInput } from './NumberChevronInput';

const { button, keyboard, limit } = INPUT_CHANGE_TYPE;
const onValueChange = jest.fn();

beforeEach(() => onValueChange.mockClear());

test.each([
  ['the last digit of a full field', {}, '57', [[7, keyboard]]],
  ['beyond a bound', { maxValue: 5 }, '8', [[5, limit]]],
  ['nothing', {}, '', [[0, keyboard]]],
  ['a letter', {}, 'a', []],
  ['a point in a full field', {}, '5.', []],
])('reads what is typed: %s', async (_, props, text, calls) => {
  await render(<NumberChevronInput {...props} defaultValue={5} onValueChange={onValueChange} />);
  await fireEvent.changeText(screen.getByDisplayValue('5'), text);
  expect(onValueChange.mock.calls).toEqual(calls);
});

test('steps up to its bound', async () => {
  await render(<NumberChevronInput defaultValue={18} onValueChange={onValueChange} />);
  await fireEvent.press(screen.getByLabelText('+'));
  expect(onValueChange.mock.calls).toEqual([[9, button]]);
  expect(screen.getByLabelText('+')).toBeDisabled();
});
