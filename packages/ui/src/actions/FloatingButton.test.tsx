/*
 * Renders the panel already open and checks which actions appear, what a press calls and when the
 * panel closes.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { FloatingButton } from './FloatingButton';

/**
 * Marks translated texts, so a query for one fails if the raw key were shown.
 */
const translator = (key: string) => `text of ${key}`;

test('an action runs and closes the panel when it asks for it', async () => {
  const onPress = jest.fn();
  const onGlobalPress = jest.fn();
  const actions = [
    { key: 1, title: 'Close', iconName: 'check', onPress, closeOnPress: true },
    { key: 2, title: 'Hidden', iconName: 'check', onPress, hideIf: true },
  ];
  await render(
    <FloatingButton
      actions={actions}
      translator={translator}
      onGlobalPress={onGlobalPress}
      defaultOpenValue
    />,
  );
  expect(screen.queryByText('text of Hidden')).toBeNull();

  // The button carries the translated title as its accessibility label.
  await fireEvent.press(screen.getByLabelText('text of Close'));

  expect(onPress).toHaveBeenCalledTimes(1);
  // The main button was not pressed: closeOnPress goes through the same handler, which also
  // reports the global press.
  expect(onGlobalPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('text of Close')).toBeNull();
});

// Hidden actions count as none, so the main button disappears along with them.
test('without a visible action there is no button', async () => {
  await render(
    <FloatingButton actions={[{ key: 1, iconName: 'x', onPress: () => {}, hideIf: true }]} />,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(0);
});

test('the title of an action presses it, unless it is disabled', async () => {
  const onPress = jest.fn();
  const actions = [
    { key: 1, title: 'Scan', iconName: 'upc-scan', onPress },
    { key: 2, title: 'Later', iconName: 'lock-fill', onPress, disabled: true },
  ];
  await render(<FloatingButton actions={actions} translator={translator} defaultOpenValue />);

  const user = userEvent.setup();
  // Both actions share one mock, so the disabled one is pressed first, while the count must still
  // be zero.
  await user.press(screen.getByText('text of Later'));
  expect(onPress).not.toHaveBeenCalled();
  await user.press(screen.getByText('text of Scan'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
