/*
 * Runs the creation pop-up inside the app's store and follows it through a camera scan, with and
 * without a code. The form leaves the screen during the scan, so both tests check that its values
 * come back with it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { disableCameraScanner, scanBarcode } from '../scanning/cameraScannerSlice';
import { renderInApp } from '../testing';
import { PopupCreateSession } from './PopupCreateSession';

// Each address passes at once, without a request.
jest.mock('./testUrl', () => ({ testUrl: async (url: string) => url }));

/**
 * Types a name, presses the scan icon and makes sure that the form has gone. The store is returned
 * so that a test can play the camera's part.
 */
async function startScan() {
  const { store } = await renderInApp(
    <PopupCreateSession
      sessionList={[]}
      visible
      handleVisibility={() => {}}
      showUrlInput
      modeDebug={false}
    />,
  );
  await fireEvent.changeText(screen.getByPlaceholderText('Session name'), 'Shop');
  await fireEvent.press(screen.getByLabelText('Scan'));
  expect(screen.queryByPlaceholderText('Url')).toBeNull();
  return store;
}

test('the first session can still be typed after the camera was closed without a code', async () => {
  const store = await startScan();
  // Closing the camera changes the store alone; the pop-up has to notice it and return.
  await act(async () => void store.dispatch(disableCameraScanner()));
  expect(screen.getByPlaceholderText('Session name').props.value).toBe('Shop');
});

test('a scanned code fills the form that returns', async () => {
  const store = await startScan();
  const value = JSON.stringify({ url: 'http://erp.example/', username: 'ann' });
  await act(async () => void store.dispatch(scanBarcode({ value, type: 'qr' } as any)));
  expect(screen.getByPlaceholderText('Url').props.value).toBe('http://erp.example/');
});
