import { useSelector } from '../store/useSelector';
import type { CaptureKey } from './CaptureKey';

/** The last text of the hardware scanner, when it was armed under this key. */
export const useScannedValueByKey = (key: CaptureKey): string | null =>
  useSelector(({ scanner }) => (key && scanner.scanKey === key ? scanner.scannedValue : null));
