import { lazyComponent } from '@yav/ui';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { showDeviceToast } from '../device/showDeviceToast';
import type { CameraSide } from '../platform/Camera.types';
import type { CameraHandle, CapturedFile, ReadCode } from '../platform/CameraPreview';
import { readTemporaryFile } from '../platform/readTemporaryFile';
import { FailedReadScreen } from '../screens/FailedReadScreen';
import { useDispatch } from '../store/useDispatch';
import { i18nProvider } from '../translations/i18nProvider';
import { CameraTools } from './CameraTools';
import { CaptureButton } from './CaptureButton';
import { disableCameraScanner, scanBarcode } from './cameraScannerSlice';
import { disableCamera, takePhoto } from './cameraSlice';
import { useCameraAccess } from './useCameraAccess';
import { useCameraScannerSelector } from './useCameraScannerSelector';
import { useCameraSelector } from './useCameraSelector';

const CameraPreview = lazyComponent(
  async () => (await import('../platform/CameraPreview')).CameraPreview,
  null,
  ({ onRetry }) => <FailedReadScreen text="Base_ScreenNotLoaded" onRetry={onRetry} />,
);

const TYPES_WITH_CHECK_DIGIT = ['ean-13', 'ean-8'];

/** The server stores these codes without their check digit. */
const withoutCheckDigit = ({ type, value }: ReadCode) => ({
  type,
  value: TYPES_WITH_CHECK_DIGIT.includes(type) ? value.slice(0, -1) : value,
});

async function readPhoto({ uri }: CapturedFile) {
  const { base64, size } = await readTemporaryFile(uri);
  return {
    name: 'camera.jpeg',
    pictureExtention: 'jpeg',
    dateTime: new Date().toISOString(),
    type: 'image/jpeg',
    size,
    base64,
    fullBase64: `data:image/jpeg;base64,${base64}`,
  };
}

/** The camera over the whole app, open while a component waits for a photo or for a code. */
export function Camera() {
  const dispatch = useDispatch();
  const { isEnabled: takesPhoto, photo } = useCameraSelector();
  const { isEnabled: readsCode } = useCameraScannerSelector();
  const [side, setSide] = useState<CameraSide>('back');
  const [isFlashOn, setIsFlashOn] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const preview = useRef<CameraHandle>(null);

  const handleRefusal = useCallback(() => {
    // Else the camera would count as on, and the next press would ask for nothing.
    dispatch(disableCamera());
    dispatch(disableCameraScanner());
    // A phone that has been told so twice doesn't even ask any more.
    const { i18n } = i18nProvider;
    showDeviceToast('error', i18n.t('Auth_Error'), i18n.t('Base_CameraRefused'));
  }, [dispatch]);
  const cameras = useCameraAccess(takesPhoto || readsCode, handleRefusal);
  const camera = cameras?.[side];

  useEffect(() => {
    if (!cameras) setIsReady(false);
  }, [cameras]);

  // Closing also drops the photo. Done in the same action's wake, no component would ever be drawn
  // with it; after this redraw the one that asked has taken it.
  useEffect(() => {
    if (photo) dispatch(disableCamera());
  }, [dispatch, photo]);

  const handleCodes = ([code]: ReadCode[]) => {
    // The camera goes on reporting until it is gone from the screen.
    dispatch((_, getState) => {
      if (code && getState().cameraScanner.isEnabled)
        dispatch(scanBarcode(withoutCheckDigit(code)));
    });
  };
  const close = () => {
    dispatch(takesPhoto ? disableCamera() : disableCameraScanner());
  };

  if (!cameras) return null;

  const canSwitchSide = takesPhoto && cameras.back && cameras.front;
  return (
    <Modal visible animationType="fade" statusBarTranslucent onRequestClose={close}>
      <View style={styles.screen}>
        {camera && (
          <CameraPreview
            ref={preview}
            side={side}
            flash={isFlashOn && camera.hasFlash ? 'on' : 'off'}
            onReady={() => setIsReady(true)}
            onCodesRead={handleCodes}
            style={StyleSheet.absoluteFill}
          />
        )}
        <CameraTools
          isFlashOn={isFlashOn}
          onSwitchSide={
            canSwitchSide ? () => setSide(side === 'back' ? 'front' : 'back') : undefined
          }
          onToggleFlash={
            takesPhoto && camera?.hasFlash ? () => setIsFlashOn(!isFlashOn) : undefined
          }
          onClose={close}
          style={styles.tools}
        />
        {takesPhoto && (
          <CaptureButton
            camera={preview}
            enabled={!readsCode && camera != null && isReady}
            type="jpeg"
            onMediaCaptured={async (file) => {
              dispatch(takePhoto(await readPhoto(file)));
            }}
            style={styles.capture}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  tools: { position: 'absolute', top: 56, right: 16 },
  capture: { position: 'absolute', bottom: 40, alignSelf: 'center' },
});
