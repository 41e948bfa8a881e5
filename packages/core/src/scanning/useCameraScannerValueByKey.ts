import { useSelector } from '../store/useSelector';
import type { CaptureKey } from './CaptureKey';
import type { ScannedCode } from './cameraScannerSlice';

/** The last code read by the camera, when it was opened under this key. */
export const useCameraScannerValueByKey = (key: CaptureKey): ScannedCode | null =>
  useSelector(({ cameraScanner }) =>
    key && cameraScanner.cameraKey === key ? cameraScanner.barcode : null,
  );
