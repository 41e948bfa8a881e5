import { deviceManufacturer } from '../platform/deviceManufacturer';
import type { CaptureKey } from './CaptureKey';
import { useCameraScannerActivator } from './useCameraScannerActivator';
import { type ScanActivator, useScannerDeviceActivator } from './useScannerDeviceActivator';

const HAS_HARDWARE_SCANNER = deviceManufacturer === 'Zebra Technologies';

/** Arms the hardware scanner on devices that have one, and opens the camera on all others. */
export function useScanActivator(key: CaptureKey): ScanActivator {
  const scannerActivator = useScannerDeviceActivator(key);
  const cameraActivator = useCameraScannerActivator(key);
  return HAS_HARDWARE_SCANNER ? scannerActivator : cameraActivator;
}
