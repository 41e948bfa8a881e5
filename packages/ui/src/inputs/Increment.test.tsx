import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { OutsideAlerterProvider } from '../config/OutsideAlerterProvider';
import { Increment, type IncrementProps } from './Increment';

jest.mock('../platform/selectText', () => ({ selectText: jest.fn() }));

const onValueChange = jest.fn();
const onSave = jest.fn();

type FormProps = Omit<IncrementProps, 'onValueChange'>;

/** A field whose owner keeps the value, above a button that saves it. */
const Form = ({ value: initialValue, ...props }: FormProps) => {
  const [value, setValue] = useState(initialValue);
  return (
    <OutsideAlerterProvider>
      <Increment
        {...props}
        accessibilityLabel="Quantity"
        value={value}
        onValueChange={(newValue) => {
          onValueChange(newValue);
          setValue(newValue);
        }}
      />
      <Pressable testID="save" onPress={() => onSave(value)}>
        <Text testID="save text">Save</Text>
      </Pressable>
    </OutsideAlerterProvider>
  );
};

const renderForm = (props: FormProps) => render(<Form {...props} />);
const getField = () => screen.getByLabelText('Quantity');
const getText = () => getField().props.value;
const enter = () => fireEvent(getField(), 'focus');
const type = (text: string) => fireEvent.changeText(getField(), text);
const leave = () => fireEvent(getField(), 'blur');
const touch = (target: unknown) => fireEvent(screen.getByTestId('save'), 'touchStart', { target });

const english = { decimalSpacer: '.', thousandSpacer: ',' };
const french = { decimalSpacer: ',', thousandSpacer: ' ' };

beforeEach(() => jest.clearAllMocks());

test.each([
  ['English', { ...english, value: 1234.5 }, '1,234.50', '1234.50'],
  ['French', { ...french, value: 1234.5 }, '1 234,50', '1234,50'],
  ['no spacers', { value: 1234.5 }, '1 234.50', '1234.50'],
  ['a text as value', { ...english, value: '2.50' }, '2.50', '2.50'],
  ['no value', { value: null }, '0.00', '0.00'],
  ['no decimals', { value: 12.6, scale: 0 }, '13', '13'],
  ['a negative scale', { value: 12.6, scale: -1 }, '13', '13'],
  ['without formatting', { value: 1234.5, defaultFormatting: false }, '1234.5', '1234.5'],
])('shows the number, and the plain number to edit: %s', async (_, props, shown, edited) => {
  await renderForm(props);
  expect(getText()).toBe(shown);
  await enter();
  expect(getText()).toBe(edited);
});

test.each([
  ['either decimal mark', { ...english, value: 1 }, '1234,75', 1234.75, '1,234.75'],
  ['more decimals than shown', { ...english, value: 1 }, '1.2345', 1.2345, '1.23'],
  ['a pasted number with groups', { ...english, value: 1 }, '1,234.50', 1234.5, '1,234.50'],
  ['a comma without formatting', { value: 1, defaultFormatting: false }, '2,5', 2.5, '2.5'],
  ['nothing', { value: 5 }, '', 0, '0.00'],
  ['nothing, under a bound', { value: 5, minValue: 3 }, '', 3, '3.00'],
  ['too much', { value: 5, maxValue: 100 }, '150', 100, '100.00'],
  ['between two steps', { value: 40, stepSize: 10, isStepped: true }, '44', 40, '40.00'],
  ['a negative number without a lower bound', { value: 5, minValue: null }, '-7', -7, '-7.00'],
  ['no number at all', { value: 5, minValue: null }, '-', 5, '5.00'],
  ['two decimal marks', { ...english, value: 5 }, '124.00.5', 5, '5.00'],
])('commits what was typed on leaving: %s', async (_, props, typed, committed, shown) => {
  await renderForm(props);
  await enter();
  await type(typed);
  expect(onValueChange).not.toHaveBeenCalled();
  await leave();
  expect(onValueChange.mock.calls).toEqual([[committed]]);
  expect(getText()).toBe(shown);
});

test.each([1.2345, null, 150])('a touch elsewhere leaves %s as it is', async (value) => {
  await renderForm({ value, maxValue: 100 });
  await touch({});
  expect(onValueChange).not.toHaveBeenCalled();
});

test.each([1.2345, '1.2345', 150, null])(
  'a visit without typing reports nothing of %s',
  async (value) => {
    await renderForm({ value, maxValue: 100 });
    await enter();
    await leave();
    await touch({});
    expect(onValueChange).not.toHaveBeenCalled();
  },
);

test.each<[string, IncrementProps['value'][]]>([
  ['the same number in another spelling', [5, '5.00', 5]],
  ['a record that is read again', [5, undefined, 5]],
  ['no number, then 0', [null, 0]],
  ['a number that was not known before', [null, 8, 8]],
  ['another number', [5, 6]],
])('what is being typed wins over %s', async (_, values) => {
  const draw = (value: IncrementProps['value'], decimalSpacer?: string) => (
    <Increment {...{ value, decimalSpacer, onValueChange }} accessibilityLabel="Quantity" />
  );
  await render(draw(values[0]));
  await enter();
  await type('7');
  for (const value of values.slice(1)) await screen.rerender(draw(value));
  expect(getText()).toBe('7');
  await leave();
  expect(onValueChange.mock.calls).toEqual([[7]]);
});

test('a number that arrives under the cursor shows on leaving', async () => {
  const draw = (value: number) => (
    <Increment {...{ value, onValueChange }} accessibilityLabel="Quantity" />
  );
  await render(draw(5));
  await enter();
  await screen.rerender(draw(124));
  expect(getText()).toBe('5.00');
  await leave();
  expect(getText()).toBe('124.00');
  expect(onValueChange).not.toHaveBeenCalled();
});

test('a committed number outlives a redraw, also when its owner keeps the old default', async () => {
  const draw = (decimalSpacer: string) => (
    <Increment {...{ value: 5, decimalSpacer, onValueChange }} accessibilityLabel="Quantity" />
  );
  await render(draw('.'));
  await enter();
  await type('7.1234');
  await leave();
  await screen.rerender(draw(','));
  expect(getText()).toBe('7,12');
  await fireEvent.press(screen.getByLabelText('+'));
  expect(onValueChange.mock.calls).toEqual([[7.1234], [8.1234]]);
});

test('a press on a button saves the number just typed, also when the field keeps the focus', async () => {
  await renderForm({ ...english, value: 1 });
  const saveButton = {};
  await enter();
  await type('1234.5');
  await touch(saveButton);
  await fireEvent.press(screen.getByTestId('save'));
  expect(onSave).toHaveBeenLastCalledWith(1234.5);

  // The same button again, after typing on in the text that the first touch left.
  expect(getText()).toBe('1,234.50');
  await type('1,234.507');
  expect(getText()).toBe('1234.507');
  await touch(saveButton);
  await fireEvent.press(screen.getByTestId('save'));
  expect(onSave).toHaveBeenLastCalledWith(1234.507);
});

test('steps within the bounds', async () => {
  await renderForm({ ...french, value: 0.5, maxValue: 1.5 });
  await fireEvent.press(screen.getByLabelText('-'));
  expect(onValueChange).toHaveBeenLastCalledWith(0);
  expect(screen.getByLabelText('-')).toBeDisabled();
  await fireEvent.press(screen.getByLabelText('+'));
  await fireEvent.press(screen.getByLabelText('+'));
  expect(onValueChange).toHaveBeenLastCalledWith(1.5);
  expect(screen.getByLabelText('+')).toBeDisabled();
});
