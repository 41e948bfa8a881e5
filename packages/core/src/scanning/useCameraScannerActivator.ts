import { useMemo } from 'react';
import { useDispatch } from '../store/useDispatch';
import type { CaptureKey } from './CaptureKey';
import { enableCameraScanner } from './cameraScannerSlice';
import type { ScanActivator } from './useScannerDeviceActivator';

/** Opens the camera to read one code for the key. */
export function useCameraScannerActivator(key: CaptureKey): ScanActivator {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      enable: () => {
        if (key) dispatch(enableCameraScanner(key));
      },
    }),
    [dispatch, key],
  );
}
