import { useMemo } from 'react';
import { useDispatch } from '../store/useDispatch';
import { useScreenKey } from '../store/useScreenKey';
import type { CaptureKey } from './CaptureKey';
import { enableScan } from './scannerSlice';

export type ScanActivator = { enable: () => void };

/** Arms the hardware scanner for the key. */
export function useScannerDeviceActivator(key: CaptureKey): ScanActivator {
  const dispatch = useDispatch();
  const screenKey = useScreenKey();
  return useMemo(
    () => ({
      enable: () => {
        if (key) dispatch(enableScan(key, screenKey));
      },
    }),
    [dispatch, key, screenKey],
  );
}
