import { useSelector } from '../store/useSelector';
import type { CaptureKey } from './CaptureKey';

/** True while the next hardware scan goes to this key. */
export const useIsScannerArmed = (key: CaptureKey): boolean =>
  useSelector(({ scanner }) => Boolean(key) && scanner.isEnabled && scanner.scanKey === key);
