/*
 * Checks the feedback components through what a user sees and presses, or through events sent to
 * the native elements. Several tests render once and then rerender the same component with other
 * props, so the state it keeps between renders is part of what is checked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigProvider } from '../config/ConfigProvider';
import { Text } from '../elements/Text';
import { purpleTheme } from '../theme/themes';
import { Alert } from './Alert';
import { Badge } from './Badge';
import { Image } from './Image';
import { Label } from './Label';
import { LabelText } from './LabelText';

/**
 * Finds a native element by its type, for things that have no text or role to search by. Gives
 * undefined when there is none, which the Image test relies on.
 */
const findHost = (host: string) => screen.container.queryAll(({ type }) => type === host)[0];

describe('Alert', () => {
  // Searches by role and accessible name, so it also fails when a button is there but not exposed
  // as one.
  const press = async (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  it('shows default titles as keys and only the buttons that are configured', async () => {
    const onCancel = jest.fn();
    const onConfirm = jest.fn();
    const { rerender } = await render(
      <Alert
        visible
        cancelButtonConfig={{ onPress: onCancel }}
        confirmButtonConfig={{ onPress: onConfirm }}
      />,
    );
    await press('Base_Cancel');
    await press('Base_OK');
    expect([onCancel, onConfirm].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);

    await rerender(
      <Alert visible cancelButtonConfig={{ showInHeader: true, onPress: onCancel }}>
        <Text>Body</Text>
      </Alert>,
    );
    // With showInHeader the text button is gone, and the one that remains answers to the name
    // 'Cancel'.
    expect(screen.queryByText('Base_Cancel')).toBeNull();
    await press('Cancel');
    // Two in all: the same mock already counted the press before the rerender.
    expect(onCancel).toHaveBeenCalledTimes(2);
  });

  it('shows what the app draws above its pop-ups', async () => {
    await render(
      <ConfigProvider popupOverlay={<Text>Not saved</Text>}>
        <Alert visible />
      </ConfigProvider>,
    );
    expect(screen.getByText('Not saved')).toBeTruthy();
  });

  it('answers the back action also while the cancel button is hidden', async () => {
    const onCancel = jest.fn();
    await render(
      <Alert visible cancelButtonConfig={{ hide: true, onPress: onCancel }}>
        <Text>Body</Text>
      </Alert>,
    );
    expect(screen.queryAllByRole('button')).toHaveLength(0);
    // React Native's Modal reports the Android back button through onRequestClose, so this event
    // stands for the back action.
    await fireEvent(findHost('Modal')!, 'requestClose');
    expect(onCancel).toHaveBeenCalledTimes(1);
  });
});

it('takes a status without a colour, and a width of its own', async () => {
  await render(<Badge title={0} color={null} style={{ width: 40 }} />);
  // Relies on the badge's text being a direct child of the frame that carries the style.
  const frame = screen.getByText('0').parent;
  expect(frame).toHaveStyle({
    width: 40,
    minWidth: 0,
    borderColor: purpleTheme.colors.primaryColor.background,
  });
});

it('shows 0 but no blank value', async () => {
  const { rerender } = await render(<LabelText title="Qty" value={0} />);
  expect(screen.getByText('0')).toBeOnTheScreen();
  await rerender(<LabelText title="Qty" value="  " />);
  // The one text left is the title; the 0 of the first render is gone.
  expect(screen.queryAllByText(/./)).toHaveLength(1);
});

it('keeps a closed label closed until it is shown anew', async () => {
  const { rerender } = await render(<Label message="Late" showClose visible />);
  await fireEvent.press(screen.getByRole('button'));
  // Nothing has changed in the props, so the label has to stay closed. Only the step through false
  // below makes visible differ from the value Label remembers, and the return to true then opens
  // it.
  await rerender(<Label message="Late" showClose visible />);
  expect(screen.queryByText('Late')).toBeNull();
  await rerender(<Label message="Late" showClose visible={false} />);
  await rerender(<Label message="Late" showClose visible />);
  expect(screen.getByText('Late')).toBeOnTheScreen();
});

it('tries a new picture after one that could not be loaded', async () => {
  const findPicture = () => findHost('Image');
  const { rerender } = await render(<Image source={{ uri: 'https://a.example/1.png' }} />);
  await fireEvent(findPicture()!, 'error');
  // The failed picture has been replaced by the icon, so no native image is left in the tree.
  expect(findPicture()).toBeUndefined();
  // Another uri clears the failure. With the same uri, even in a new source object, the icon would
  // stay.
  await rerender(<Image source={{ uri: 'https://a.example/2.png' }} />);
  expect(findPicture()).toBeDefined();
});
