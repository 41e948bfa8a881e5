/*
 * Checks in which order open menus, lists and pop-ups react to the phone's back button. One test
 * sends the button event to the app; the other asks a modal window to close, which is how Android
 * reports the button there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { DropdownMenu } from '../cards/DropdownMenu';
import { Text } from '../elements/Text';
import { Alert } from '../feedback/Alert';
import { Picker } from '../selects/Picker';

/**
 * Stands in for leaving the app, so that a press which nothing has handled can be counted.
 */
const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
const goBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
const sizes = [{ id: 1, name: 'Small' }];
const field = (
  <Picker
    placeholder="Size"
    listItems={sizes}
    valueField="id"
    labelField="name"
    onValueChange={jest.fn()}
  />
);

it('closes what opened last, then what is below it, and leads on once nothing is open', async () => {
  await render(
    <>
      {field}
      <DropdownMenu>
        <Text>Print</Text>
      </DropdownMenu>
    </>,
  );
  await fireEvent.press(screen.getByText('Size'));
  await fireEvent.press(screen.getByRole('button', { name: 'More actions' }));
  // The menu opened last, so it closes first and the list below stays.
  await goBack();
  expect(screen.queryByText('Print')).toBeNull();
  expect(screen.getByText('Small')).toBeOnTheScreen();
  await goBack();
  expect(screen.queryByText('Small')).toBeNull();
  expect(leave).not.toHaveBeenCalled();
  // Nothing is open any more, so this third press leads out of the app.
  await goBack();
  expect(leave).toHaveBeenCalledTimes(1);
});

it('closes a list in a pop-up before the pop-up itself', async () => {
  const onCancel = jest.fn();
  await render(
    <Alert visible cancelButtonConfig={{ onPress: onCancel }}>
      {field}
    </Alert>,
  );
  await fireEvent.press(screen.getByText('Size'));
  const popup = screen.container.queryAll(({ type }) => type === 'Modal')[0];
  // The first request is used up by the list inside; the pop-up's own cancel handler runs on the
  // second.
  await fireEvent(popup, 'requestClose');
  expect(screen.queryByText('Small')).toBeNull();
  expect(onCancel).not.toHaveBeenCalled();
  await fireEvent(popup, 'requestClose');
  expect(onCancel).toHaveBeenCalledTimes(1);
});
