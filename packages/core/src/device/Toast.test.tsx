import { render, screen } from '@testing-library/react-native';
import { Alert, ConfigProvider } from '@yav/ui';
import { act } from 'react';
import { Text } from 'react-native';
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
