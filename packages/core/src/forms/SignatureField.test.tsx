import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { SignatureCanvas } from '../platform/SignatureCanvas';
import { getUnsavedEntries } from '../store/unsavedEntries';
import { renderInApp } from '../testing/renderInApp';
import { SignatureField } from './SignatureField';

jest.mock('../platform/SignatureCanvas', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    SignatureCanvas: ({ onStrokeStart }: Parameters<typeof SignatureCanvas>[0]) => (
      <Text onPress={onStrokeStart}>Canvas</Text>
    ),
  };
});

/** Android tells a window of its own alone. */
async function goBack() {
  const [popup] = screen.container.queryAll(({ type, props }) => type === 'Modal' && props.visible);
  if (popup) await fireEvent(popup, 'requestClose');
  else await act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));
}

const press = (name: string) => userEvent.press(screen.getByLabelText(name));

test.each([false, true])(
  'a drawing is not lost without a question (in a pop-up: %s)',
  async (popup) => {
    await renderInApp(<SignatureField popup={popup} />);
    await press('Sign');
    await goBack();
    expect(screen.queryByText('Canvas')).toBeNull();

    await press('Sign');
    await userEvent.press(screen.getByText('Canvas'));
    expect(getUnsavedEntries()).toHaveLength(1);
    await goBack();
    await press('Cancel');
    expect(screen.getByText('Canvas')).toBeOnTheScreen();
    await goBack();
    await press('Ok');
    expect(screen.queryByText('Canvas')).toBeNull();
    expect(getUnsavedEntries()).toEqual([]);
  },
);
