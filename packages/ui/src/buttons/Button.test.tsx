/*
 * Checks the two things that change in a disabled button: which callback a press reaches, and
 * which theme colour the border takes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { purpleTheme } from '../theme/themes';
import { Button } from './Button';

test('a disabled button answers with its own callback only, in the disabled colour', async () => {
  const onPress = jest.fn();
  const onDisabledPress = jest.fn();
  // The button is given the success colour, so a border in the secondary colour shows that being
  // disabled overrides the caller's choice.
  const { successColor, secondaryColor } = purpleTheme.colors;
  await render(
    <Button
      title="Save"
      color={successColor}
      disabled
      onPress={onPress}
      onDisabledPress={onDisabledPress}
    />,
  );
  await fireEvent.press(screen.getByText('Save'));
  expect(onPress).not.toHaveBeenCalled();
  expect(onDisabledPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button')).toHaveStyle({ borderColor: secondaryColor.background });
});
