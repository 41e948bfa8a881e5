import { render, screen } from '@testing-library/react-native';
import { Alert, ConfigProvider } from '@yav/ui';
import { act } from 'react';
import { Text } from 'react-native';
import ToastMessage from 'react-native-toast-message';
import { handlerApiCall } from '../server/handlerApiCall';
import { uncheckedText } from '../translations/TextTable';
import { showDeviceToast } from './showDeviceToast';
import { Toast } from './Toast';

const app = (isOpen: boolean) => (
  <ConfigProvider popupOverlay={<Toast />}>
    <Toast />
    <Alert visible={isOpen}>
      <Text>Form</Text>
    </Alert>
  </ConfigProvider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function isInPopup(text: string) {
  let place = screen.getByText(text).parent;
  while (place && place.type !== 'Modal') place = place.parent;
  return place !== null;
}

test('a toast is shown above an open pop-up, and stays when that closes', async () => {
  await render(app(true));
  await act(async () => showDeviceToast('error', 'Refused', 'Stock is closed'));
  expect(isInPopup('Refused')).toBe(true);

  await screen.rerender(app(false));
  expect(isInPopup('Refused')).toBe(false);
});

test('what became of a write is not hidden by the failed read after it', async () => {
  const fail = (action: string, isWrite: boolean) =>
    handlerApiCall({
      fetchFunction: () => Promise.reject({ response: { status: 500, statusText: '' } }),
      action: uncheckedText(action),
      errorOptions: { errorTracing: false },
      isWrite,
    });
  await render(app(false));
  await act(() => fail('read before', false));
  await act(() => fail('save', true));
  await act(() => fail('read after', false));
  expect(screen.getByText(/save/)).toBeTruthy();

  await act(async () => jest.advanceTimersByTime(5000));
  await act(() => fail('read later', false));
  expect(screen.getByText(/read later/)).toBeTruthy();
});

test('a toast that comes as the one before it ends is shown all the same', () => {
  const show = jest.spyOn(ToastMessage, 'show').mockImplementation();
  showDeviceToast('error', 'Refused', 'Stock is closed');
  const { onHide } = show.mock.lastCall![0];
  showDeviceToast('success', 'Saved', 'Move');
  onHide?.();
  expect(show.mock.calls.map(([{ text1 }]) => text1)).toEqual(['Refused', 'Saved', 'Saved']);
  show.mockRestore();
});
