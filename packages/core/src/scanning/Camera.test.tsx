import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configGlobalStore } from '../application/configGlobalStore';
import type { Cameras } from '../platform/Camera.types';
import type { ReadCode } from '../platform/CameraPreview';
import { findCameras } from '../platform/findCameras';
import { requestCameraPermission } from '../platform/requestCameraPermission';
import { Camera } from './Camera';
import { enableCameraScanner } from './cameraScannerSlice';
import { enableCamera, type Photo } from './cameraSlice';
import { useCameraValueByKey } from './useCameraValueByKey';

let mockReadCodes: (codes: ReadCode[]) => void;

jest.mock('../platform/findCameras', () => ({ findCameras: jest.fn() }));
jest.mock('../platform/requestCameraPermission', () => ({ requestCameraPermission: jest.fn() }));
jest.mock('../platform/readTemporaryFile', () => ({
  readTemporaryFile: async () => ({ base64: 'AAEC', size: 3 }),
}));
jest.mock('../platform/CameraPreview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    CameraPreview: ({ ref, onReady, onCodesRead }: any) => {
      mockReadCodes = onCodesRead;
      useEffect(() => onReady(), []);
      useImperativeHandle(ref, () => ({ takePhoto: async () => ({ uri: 'file:///photo' }) }));
      return null;
    },
  };
});

const BOTH_CAMERAS: Cameras = { back: { hasFlash: true }, front: { hasFlash: false } };

const seenPhotos: [string, Photo][] = [];
function PhotoReader({ cameraKey }: { cameraKey: string }) {
  const photo = useCameraValueByKey(cameraKey);
  if (photo) seenPhotos.push([cameraKey, photo]);
  return null;
}

async function openWith(action: Parameters<ReturnType<typeof configGlobalStore>['dispatch']>[0]) {
  const store = configGlobalStore();
  await render(
    <Provider store={store}>
      <Camera />
      <PhotoReader cameraKey="mine" />
      <PhotoReader cameraKey="other" />
    </Provider>,
  );
  await act(async () => {
    store.dispatch(action);
  });
  return store;
}

beforeEach(() => {
  seenPhotos.length = 0;
  jest.mocked(requestCameraPermission).mockResolvedValue(true);
  jest.mocked(findCameras).mockResolvedValue(BOTH_CAMERAS);
});

test('a photo reaches the component that asked, and the camera closes without it', async () => {
  const store = await openWith(enableCamera('mine'));
  await fireEvent.press(await screen.findByLabelText('Base_TakePhoto'));
  await waitFor(() => expect(store.getState().camera.isEnabled).toBe(false));

  expect(seenPhotos.map(([key]) => key)).toEqual(['mine']);
  expect(seenPhotos[0][1]).toMatchObject({
    name: 'camera.jpeg',
    size: 3,
    base64: 'AAEC',
    fullBase64: 'data:image/jpeg;base64,AAEC',
  });
  expect(store.getState().camera.photo).toBeNull();
  expect(screen.queryByLabelText('Base_Close')).toBeNull();
});

test.each([
  ['ean-13', '4006381333931', '400638133393'],
  ['ean-8', '96385074', '9638507'],
  ['qr', '96385074', '96385074'],
])('a %s code closes the camera; later reports are ignored', async (type, value, expected) => {
  const store = await openWith(enableCameraScanner('mine'));
  await waitFor(() => expect(mockReadCodes).toBeDefined());
  await act(async () => {
    mockReadCodes([]);
    mockReadCodes([
      { type, value },
      { type, value: 'second' },
    ]);
    mockReadCodes([{ type, value: 'late' }]);
  });
  expect(store.getState().cameraScanner).toEqual({
    isEnabled: false,
    cameraKey: 'mine',
    barcode: { type, value: expected },
  });
});

test('after a refusal the next press asks again', async () => {
  jest.mocked(requestCameraPermission).mockResolvedValue(false);
  const store = await openWith(enableCameraScanner('mine'));
  expect(store.getState().cameraScanner.isEnabled).toBe(false);

  jest.mocked(requestCameraPermission).mockResolvedValue(true);
  await act(async () => {
    store.dispatch(enableCameraScanner('mine'));
  });
  expect(await screen.findByLabelText('Base_Close')).toBeTruthy();
});

test.each<[string, Cameras, string[]]>([
  ['both cameras', BOTH_CAMERAS, ['Base_SwitchCamera', 'Base_Flash', 'Base_Close']],
  ['one camera without flash', { back: { hasFlash: false } }, ['Base_Close']],
])('a phone with %s offers only what it can do', async (_, cameras, tools) => {
  jest.mocked(findCameras).mockResolvedValue(cameras);
  await openWith(enableCamera('mine'));
  await screen.findByLabelText('Base_Close');
  const shown = ['Base_SwitchCamera', 'Base_Flash', 'Base_Close'].filter((tool) =>
    screen.queryByLabelText(tool),
  );
  expect(shown).toEqual(tools);
});
