import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import {
  cameraScannerReducer,
  disableCameraScanner,
  scanBarcode,
} from '../scanning/cameraScannerSlice';
import { scannerReducer } from '../scanning/scannerSlice';
import { authReducer } from './authSlice';
import { PopupCreateSession } from './PopupCreateSession';

jest.mock('../screens/useIsFocused', () => ({ useIsFocused: () => true }));
jest.mock('./testUrl', () => ({ testUrl: async (url: string) => url }));

async function startScan() {
  const store = configureStore({
    reducer: { auth: authReducer, cameraScanner: cameraScannerReducer, scanner: scannerReducer },
  });
  await render(
    <Provider store={store}>
      <PopupCreateSession
        sessionList={[]}
        visible
        handleVisibility={() => {}}
        showUrlInput
        modeDebug={false}
      />
    </Provider>,
  );
  await fireEvent.changeText(screen.getByPlaceholderText('Base_Connection_SessionName'), 'Shop');
  await fireEvent.press(screen.getByLabelText('Scan'));
  expect(screen.queryByPlaceholderText('Base_Connection_Url')).toBeNull();
  return store;
}

test('the first session can still be typed after the camera was closed without a code', async () => {
  const store = await startScan();
  await act(async () => void store.dispatch(disableCameraScanner()));
  expect(screen.getByPlaceholderText('Base_Connection_SessionName').props.value).toBe('Shop');
});

test('a scanned code fills the form that returns', async () => {
  const store = await startScan();
  const value = JSON.stringify({ url: 'http://erp.example/', username: 'ann' });
  await act(async () => void store.dispatch(scanBarcode({ value, type: 'qr' } as any)));
  expect(screen.getByPlaceholderText('Base_Connection_Url').props.value).toBe(
    'http://erp.example/',
  );
});
