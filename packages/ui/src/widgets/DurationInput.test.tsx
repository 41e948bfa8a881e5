/*
 * Checks when the duration input reports a change and with what value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DurationInput } from './DurationInput';

jest.mock('../platform/selectText', () => ({ selectText: jest.fn() }));

test('a typed digit reports the whole duration, a visit without typing keeps the seconds', async () => {
  const onChange = jest.fn();
  await render(<DurationInput defaultValue={5_430} onChange={onChange} />);
  const [firstHour] = screen.getAllByDisplayValue('0');

  await fireEvent(firstHour, 'focus');
  await fireEvent(firstHour, 'blur');
  expect(onChange).not.toHaveBeenCalled();

  // 5,430 seconds are 1:30 and 30 seconds. Typing 4 makes it 1:40, so 6,000 is reported without
  // the odd seconds.
  await fireEvent.changeText(screen.getByDisplayValue('3'), '4');
  expect(onChange).toHaveBeenLastCalledWith(6_000);
});
